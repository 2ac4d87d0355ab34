import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { takeOverBackButton } from './takeOverBackButton';

type SheetSettings = Pick<
  BottomSheetModalProps,
  | 'android_keyboardInputMode'
  | 'containerComponent'
  | 'handleIndicatorStyle'
  | 'keyboardBehavior'
  | 'keyboardBlurBehavior'
  | 'style'
>;

interface SheetModalProps
  extends SheetSettings,
    Pick<ScrollViewProps, 'contentContainerStyle' | 'keyboardShouldPersistTaps'> {
  visible: boolean;
  /** Asked for by the back button, and told once more whenever the sheet has gone, for any reason. */
  onLeave?: () => void;
  /** A fixed height; without it the sheet is as high as its content. */
  snapPoint?: number | string;
  children?: ReactNode;
}

/** What the bottom sheets of both kits share: how they open, close and scroll. */
export function SheetModal({
  visible,
  onLeave,
  snapPoint,
  contentContainerStyle,
  keyboardShouldPersistTaps,
  children,
  ...settings
}: SheetModalProps) {
  const sheet = useRef<BottomSheetModal>(null);
  const releaseBackButton = useRef<() => void>(null);
  const leave = useEffectEvent(() => onLeave?.());

  useEffect(() => {
    if (!visible) return;
    const { current: modal } = sheet;
    modal?.present();
    releaseBackButton.current = takeOverBackButton(() => leave());
    return () => {
      releaseBackButton.current?.();
      modal?.close();
    };
  }, [visible]);

  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={snapPoint ? [snapPoint] : undefined}
      enableDynamicSizing={!snapPoint}
      backgroundComponent={null}
      backdropComponent={Backdrop}
      onDismiss={() => {
        releaseBackButton.current?.();
        onLeave?.();
      }}
      {...settings}
    >
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

function Backdrop(props: BottomSheetBackdropProps) {
  return <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.5} />;
}
