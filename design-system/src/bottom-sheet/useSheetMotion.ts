import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';
import { takeOverBackButton } from '../layer/takeOverBackButton';
import { useIsPageInView } from '../layer/useIsPageInView';

export interface SheetOwner {
  visible: boolean;
  /** Asked for by the back button, and told once more whenever the sheet has gone, for any reason. */
  onLeave?: () => void;
  /** Takes the back button in place of `onLeave`: a step back within the sheet. */
  onBackPress?: () => void;
}

/** A sheet can't turn around before it has moved, nor stay before it was told to. */
const TURNING_TIME = 50;

/**
 * Opens and closes a sheet as its owner wants it. Another page lays it aside, with all that was typed
 * into it, until its own page is back in view.
 */
export function useSheetMotion({ visible, onLeave, onBackPress = onLeave }: SheetOwner) {
  const sheet = useRef<BottomSheetModal>(null);
  const releaseBackButton = useRef<() => void>(null);
  const isWanted = useRef(false);
  const isLaidAside = useRef(false);
  const goBack = useEffectEvent(() => onBackPress?.());
  const isPageInView = useIsPageInView();
  const isOpen = visible && isPageInView;
  const isToStay = visible && !isPageInView;

  useEffect(() => {
    if (!isOpen) return;
    isWanted.current = true;
    isLaidAside.current = false;
    sheet.current?.present();
    releaseBackButton.current = takeOverBackButton(() => goBack());
    return () => {
      isWanted.current = false;
      releaseBackButton.current?.();
    };
  }, [isOpen]);

  useEffect(() => {
    if (!isToStay) return;
    const { current: modal } = sheet;
    isLaidAside.current = true;
    Keyboard.dismiss();
    const layingAside = setTimeout(() => modal?.close(), TURNING_TIME);
    return () => clearTimeout(layingAside);
  }, [isToStay]);

  useEffect(() => {
    if (!visible) {
      if (isLaidAside.current) sheet.current?.dismiss();
      return;
    }
    const { current: modal } = sheet;
    return () => modal?.close();
  }, [visible]);

  // One that was hidden before it was laid out sets out to open all the same.
  const closeUnwanted = () => {
    if (!isWanted.current) sheet.current?.close();
  };

  const motion: Partial<BottomSheetModalProps> = {
    enableDismissOnClose: !isToStay,
    onAnimate: () => setTimeout(closeUnwanted, TURNING_TIME),
    onChange: closeUnwanted,
    onDismiss() {
      isLaidAside.current = false;
      releaseBackButton.current?.();
      onLeave?.();
    },
  };
  return { sheet, isOpen, motion };
}
