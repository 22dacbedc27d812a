import { useState } from 'react';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';

import { arrange, bringForward, type TabRow } from './tabRows';

const ROOM = { mobile: 4, tablet: 6, desktop: Infinity };

/** Which tabs stand in the bar. The open one always does; a section that comes or goes undoes earlier exchanges. */
export const useArrangement = (rows: readonly TabRow[], openTab: string) => {
  const sections = rows.map((row) => row.field_field_screen_schema).join();
  const start = () => ({ sections, arrangement: arrange(rows, ROOM[DeviceHelper.deviceType()]) });
  const [kept, setKept] = useState(start);
  const current = kept.sections === sections ? kept : start();
  const arrangement = bringForward(current.arrangement, openTab);
  if (arrangement !== kept.arrangement) setKept({ sections, arrangement });
  return arrangement;
};
