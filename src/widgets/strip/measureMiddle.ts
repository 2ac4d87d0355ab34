import type { HostInstance, View } from 'react-native';

/** Tells how far the middle of an item lies from the right edge of the track around it. */
export function measureMiddle(
  track: View | null,
  item: HostInstance | null,
  onMeasured: (middle: number) => void,
) {
  track?.measure((_x, _y, trackWidth) => {
    item?.measureLayout(track, (x, _y, itemWidth) => onMeasured(trackWidth - x - itemWidth / 2));
  });
}
