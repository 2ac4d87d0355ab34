/*
 * Draws a small outline picture for a kind of device, in the theme's secondary icon colour. The
 * kind picks one path string, drawn on a 24-unit grid and shown at 20. Because the table is a
 * `Record` over `DeviceKind`, a new kind without an outline fails to compile.
 */
import { useTheme } from 'design-system';
import { Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';
import type { DeviceKind } from './deviceKind';

/**
 * Closed by its final `z`, so a kind's own details can follow as new subpaths.
 */
const PHONE = 'M6 5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2z';
const SCREEN = 'M3 5a1 1 0 0 1 1-1h16a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1z';

const OUTLINES: Record<DeviceKind, string> = {
  ipad: 'M4 5a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zM10 18h4',
  ios: `${PHONE}M10.5 3.5h3M10 18h4`,
  android: `${PHONE}M12 6v.01M12 18v.01`,
  windows: `${SCREEN}M8 20h8M12 16v4`,
  linux: `${SCREEN}M8 20h8M12 16v4M8 8l2 2-2 2M13 12h3`,
  mac: 'M5 7a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v9H5zM2 19h20',
  unknown: 'M18 8V5a1 1 0 0 0-1-1H4a1 1 0 0 0-1 1v12a1 1 0 0 0 1 1h9M13 8h8v12h-8zM17 17v.01',
};

export const DevicePicture = ({ kind }: { kind: DeviceKind }) => (
  <Drawing width={20} height={20} viewBox="0 0 24 24">
    <Path d={OUTLINES[kind]} stroke={useTheme().color.icon.secondary} strokeWidth={1.8} />
  </Drawing>
);
