VAR place = ""
* [The quay]
  ~ place = "quay"
* [Home]
  ~ place = "home"
* [Surprise me]
- CMD #startCutscene #cutscene_id=places
{ place:
- "quay": CMD #changeBG=harbour
- "home": CMD #changeBG=living_room
- else: Narrator: Left or right?
}
* [Left]
  CMD #changeBG=park
* [Right]
  CMD #changeBG=beach
- CMD #endCutscene
-> END
