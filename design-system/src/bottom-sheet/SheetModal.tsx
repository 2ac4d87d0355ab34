import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react';
import { Platform, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ContentBoundary } from '../layer/ContentBoundary';
import { takeOverBackButton } from '../layer/takeOverBackButton';
import { useSheetContent } from './useSheetContent';

type SheetSettings = Pick<
  BottomSheetModalProps,
  | 'android_keyboardInputMode'
  | 'containerComponent'
  | 'enableContentPanningGesture'
  | 'handleIndicatorStyle'
  | 'keyboardBehavior'
  | 'keyboardBlurBehavior'
  | 'style'
>;

export interface SheetModalProps
  extends SheetSettings,
    Pick<ScrollViewProps, 'contentContainerStyle' | 'keyboardShouldPersistTaps'> {
  visible: boolean;
  /** Asked for by the back button, and told once more whenever the sheet has gone, for any reason. */
  onLeave?: () => void;
  /** Takes the back button in place of `onLeave`: a step back within the sheet. */
  onBackPress?: () => void;
  /** A fixed height; without it the sheet is as high as its content. */
  snapPoint?: number | string;
  /** Stays above the content while that scrolls. Only a sheet with a `snapPoint` has room for it. */
  fixedTop?: ReactNode;
  /** As `fixedTop`, below the content. */
  fixedBottom?: ReactNode;
  children?: ReactNode;
}

/** A sheet can't turn around before it has moved. */
const TURNING_TIME = 50;

/**
 * What the bottom sheets of both kits share: how they open, close and scroll. They make room for the
 * keyboard by themselves, since the system draws it over an app's window instead of resizing that.
 */
export function SheetModal({
  visible,
  onLeave,
  onBackPress = onLeave,
  snapPoint,
  contentContainerStyle,
  keyboardShouldPersistTaps,
  fixedTop,
  fixedBottom,
  children,
  ...settings
}: SheetModalProps) {
  const sheet = useRef<BottomSheetModal>(null);
  const releaseBackButton = useRef<() => void>(null);
  const isWanted = useRef(false);
  const goBack = useEffectEvent(() => onBackPress?.());
  const top = useSheetContent(fixedTop, visible);
  const content = useSheetContent(children, visible);
  const bottom = useSheetContent(fixedBottom, visible);
  const insets = useSafeAreaInsets();
  const Boundary = use(ContentBoundary);

  useEffect(() => {
    if (!visible) return;
    const { current: modal } = sheet;
    isWanted.current = true;
    modal?.present();
    releaseBackButton.current = takeOverBackButton(() => goBack());
    return () => {
      isWanted.current = false;
      releaseBackButton.current?.();
      modal?.close();
    };
  }, [visible]);

  // One that was hidden before it was laid out sets out to open all the same.
  const closeUnwanted = () => {
    if (!isWanted.current) sheet.current?.close();
  };

  return (
    <BottomSheetModal
      ref={sheet}
      // A second sheet lies over the first. The other ways shut the first behind its owner's back.
      stackBehavior="push"
      snapPoints={snapPoint ? [snapPoint] : undefined}
      enableDynamicSizing={!snapPoint}
      topInset={insets.top}
      backgroundComponent={null}
      backdropComponent={Backdrop}
      handleComponent={Handle}
      keyboardBlurBehavior="restore"
      {...UNNAMED}
      onAnimate={() => setTimeout(closeUnwanted, TURNING_TIME)}
      onChange={closeUnwanted}
      onDismiss={() => {
        releaseBackButton.current?.();
        onLeave?.();
      }}
      {...settings}
    >
      {fixedTop && <Boundary>{top}</Boundary>}
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        keyboardDismissMode={DISMISS_MODE}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        contentContainerStyle={contentContainerStyle}
      >
        <Boundary>{content}</Boundary>
      </BottomSheetScrollView>
      {fixedBottom && <Boundary>{bottom}</Boundary>}
    </BottomSheetModal>
  );
}

// In a browser every scroll counts as a drag, also the one that brings a focused field into view.
const DISMISS_MODE = Platform.OS === 'web' ? 'none' : 'on-drag';

/** Screen readers get the content and the back button, not the frame's own English names. */
const UNNAMED = { accessible: false, accessibilityLabel: null, accessibilityRole: null };

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    {...UNNAMED}
    accessibilityHint={null}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    opacity={0.5}
  />
);

const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...UNNAMED} accessibilityHint={null} />
);
