import { useState } from 'react';
import { OpenedSheet, type OpenedSheetProps } from './OpenedSheet';

export interface SheetModalProps extends Omit<OpenedSheetProps, 'isWanted' | 'onGone'> {
  visible: boolean;
  /** Asked for by the back button, and told once more when the sheet has gone, for any reason. */
  onLeave?: () => void;
}

/** What the bottom sheets of both kits share. Each opening is a sheet of its own, also one that comes while the last slides away. */
export function SheetModal({ visible, onLeave, onBackPress = onLeave, ...sheet }: SheetModalProps) {
  const [opening, setOpening] = useState({ visible: false, count: 0, isGone: true });
  if (visible !== opening.visible) {
    setOpening(
      visible ? { visible, count: opening.count + 1, isGone: false } : { ...opening, visible },
    );
  }
  if (opening.isGone) return null;
  return (
    <OpenedSheet
      key={opening.count}
      {...sheet}
      isWanted={visible}
      onBackPress={onBackPress}
      onGone={() => {
        setOpening((current) => ({ ...current, isGone: current.count === opening.count }));
        onLeave?.();
      }}
    />
  );
}
