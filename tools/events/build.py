#!/usr/bin/env python3
"""Writes the shipped schedule of live events from the rota below. Run it after changing the rota or adding a language."""

import json
from collections import namedtuple
from datetime import datetime, timedelta
from pathlib import Path

RESOURCES = Path(__file__).resolve().parents[2] / "src/Game/Resources"

FIRST_FRIDAY = datetime(2025, 12, 19)
LAST_YEAR = 2038
CYCLE = timedelta(weeks=3)

Run = namedtuple("Run", "name first_day days announced_hours discount", defaults=(0, 0))

# Day 0 is a Friday. At most two events run at a time, never two sales or both card games, and at most one a week is announced.
# A free event greets the player at the first start that it finds, so it begins when no other does and lasts three evenings.
# Its sale joins it a day later. Every seventh day is without any.
ROTA = [
    Run("lucky_hand_live_ops", 0, 3),
    Run("epic_characters_live_ops_sale", 1, 2),
    Run("wheel_of_fortune_voice", 4, 3),
    Run("paid_interactives_live_ops_sale", 5, 2, discount=0.3),
    Run("cashback_live_ops", 7, 3),
    Run("super_sale_live_ops", 8, 2),
    Run("wheel_of_fortune_photo", 11, 3),
    Run("unlimited_swipes_live_ops_sale", 12, 2),
    Run("risk_free_lucky_hand_live_ops", 14, 3),
    Run("ultimate_characters_live_ops_sale", 15, 2),
    Run("free_blow_kiss_live_ops", 18, 3, announced_hours=3),
]


def languages():
    return sorted({path.suffixes[0][1:].upper() for path in (RESOURCES / "Text/localization").glob("*.json")})


def windows(run):
    start = FIRST_FRIDAY + timedelta(days=run.first_day)
    while start.year <= LAST_YEAR:
        yield {"StartDate": f"{start:%d.%m.%Y} 0:00", "EndDate": f"{start + timedelta(days=run.days):%d.%m.%Y} 0:00"}
        start += CYCLE


def event(run):
    periods = list(windows(run))
    fields = {
        "EventName": run.name,
        **periods[0],
        "Languages": languages(),
        "NotificationTypes": [f"{run.name}_running"] + [f"{run.name}_upcoming"] * (run.announced_hours > 0),
        "HoursOffsetBeforeStartDateToShowPopup": run.announced_hours,
        "Discount": run.discount,
    }
    lines = [f"        {json.dumps(key)}: {json.dumps(value)}," for key, value in fields.items()]
    rows = ",\n".join(f"          {json.dumps(period)}" for period in periods)
    return "\n".join(["      {", *lines, '        "PeriodicityConfigs": [', rows, "        ]", "      }"])


def main():
    events = ",\n".join(event(run) for run in ROTA)
    (RESOURCES / "Settings/BalanceConfigsVN/EventsConfig.json").write_text(f"""{{
  "firebaseName": "events_config",
  "defaultConfig": {{
    "generalAppInstallLaunchDelayHours": 24,
    "Events": [
{events}
    ]
  }}
}}
""")


if __name__ == "__main__":
    main()
