import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Platform,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Easing, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ContentBoundary } from '../layer/ContentBoundary';
import { LayerPortal } from '../layer/LayerPortal';
import { useLayer } from '../layer/useLayer';
import { liftSnacks } from '../snack/snackLift';
import { useSheetContent } from './useSheetContent';

export interface OpenedSheetProps
  extends Pick<
      BottomSheetProps,
      | 'android_keyboardInputMode'
      | 'backdropComponent'
      | 'enableContentPanningGesture'
      | 'handleIndicatorStyle'
      | 'keyboardBehavior'
      | 'keyboardBlurBehavior'
    >,
    Pick<ScrollViewProps, 'contentContainerStyle' | 'keyboardShouldPersistTaps'> {
  /** Names a sheet that shows no title. */
  label?: string;
  /** Until its owner or the user leaves it. */
  isWanted: boolean;
  /** It has slid away. */
  onGone: () => void;
  style?: StyleProp<ViewStyle>;
  /** A step back within the sheet, or out of it. */
  onBackPress?: () => void;
  /** A fixed height; without it the sheet is as high as its content. */
  snapPoint?: number | string;
  /** Stays above the content while that scrolls. Only a sheet with a `snapPoint` has room for it. */
  fixedTop?: ReactNode;
  /** As `fixedTop`, below the content. */
  fixedBottom?: ReactNode;
  /** Lies over the whole screen, above the sheet. */
  overlay?: ReactNode;
  children?: ReactNode;
}

const HANDLE_HEIGHT = 24;
/** The place of a sheet that hasn't risen yet, or has gone. */
const BELOW = -1;
/**
 * How often a sheet that has to go is told so, and looked at. The library's own doesn't listen before it is
 * laid out and has begun to move, and keeps silent when a keyboard that goes as well brings it to its end.
 */
const CLOSING_STEP = 50;
/** Also in a browser, where the library's own spring takes twice as long. */
const MOTION = { duration: 250, easing: Easing.out(Easing.exp) };

/**
 * A sheet from its opening until it has slid away. It makes room for the keyboard by itself, since the
 * system draws that over an app's window instead of resizing it. Another page hides it, with all that
 * was typed into it, until its own page is back in view.
 */
export function OpenedSheet({
  label,
  isWanted,
  onGone,
  onBackPress,
  snapPoint,
  style,
  contentContainerStyle,
  keyboardShouldPersistTaps,
  fixedTop,
  fixedBottom,
  overlay,
  children,
  ...settings
}: OpenedSheetProps) {
  const sheet = useRef<BottomSheet>(null);
  const index = useSharedValue(BELOW);
  const [isLeft, setIsLeft] = useState(false);
  const isStaying = isWanted && !isLeft;
  const { isOpen, isPageInView, title, dialog } = useLayer({
    visible: isStaying,
    label,
    onBackPress,
  });
  const top = useSheetContent(fixedTop, isWanted);
  const content = useSheetContent(children, isWanted);
  const bottom = useSheetContent(fixedBottom, isWanted);
  const insets = useSafeAreaInsets();
  const Boundary = use(ContentBoundary);
  const [height, setHeight] = useState(0);
  // The sheet is as high as what it scrolls. Spaces around that would push its end out of sight.
  const { paddingTop, paddingBottom, ...frame } = StyleSheet.flatten(style) ?? {};

  const tellGone = useEffectEvent(() => onGone());
  useEffect(() => {
    if (isStaying) return;
    let nextLook: ReturnType<typeof setTimeout>;
    const goAway = () => {
      if (index.get() === BELOW) return tellGone();
      sheet.current?.close();
      nextLook = setTimeout(goAway, CLOSING_STEP);
    };
    goAway();
    return () => clearTimeout(nextLook);
  }, [isStaying, index]);

  useEffect(() => {
    if (isOpen) return liftSnacks(height + HANDLE_HEIGHT - insets.bottom);
  }, [isOpen, height, insets.bottom]);

  /** Keeps what stands lowest clear of the system's buttons. */
  const foot = <View style={{ paddingTop: insets.bottom, paddingBottom }} />;
  return (
    <LayerPortal title={title}>
      <View
        {...dialog}
        // Leaving, it lets presses through to what lies below.
        pointerEvents={isOpen ? 'box-none' : 'none'}
        style={[StyleSheet.absoluteFill, isStaying && !isPageInView && HIDDEN]}
      >
        <BottomSheet
          ref={sheet}
          snapPoints={snapPoint ? [snapPoint] : undefined}
          enableDynamicSizing={!snapPoint}
          enablePanDownToClose
          topInset={insets.top}
          animationConfigs={MOTION}
          backgroundComponent={null}
          backdropComponent={Backdrop}
          handleComponent={Handle}
          keyboardBlurBehavior="restore"
          {...UNNAMED}
          {...settings}
          style={frame}
          animatedIndex={index}
          onAnimate={(_, target) => setIsLeft(target === BELOW)}
          // Without animations nothing else tells that the user has left it.
          onClose={() => setIsLeft(true)}
        >
          <View
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            style={styles.content}
          >
            {fixedTop && <Boundary>{top}</Boundary>}
            <BottomSheetScrollView
              showsVerticalScrollIndicator={false}
              keyboardDismissMode={DISMISS_MODE}
              keyboardShouldPersistTaps={keyboardShouldPersistTaps}
              contentContainerStyle={[{ paddingTop }, contentContainerStyle]}
            >
              <Boundary>{content}</Boundary>
              {!fixedBottom && foot}
            </BottomSheetScrollView>
            {fixedBottom && (
              <>
                <Boundary>{bottom}</Boundary>
                {foot}
              </>
            )}
          </View>
        </BottomSheet>
      </View>
      {overlay}
    </LayerPortal>
  );
}

// In a browser every scroll counts as a drag, also the one that brings a focused field into view.
const DISMISS_MODE = Platform.OS === 'web' ? 'none' : 'on-drag';

/** It keeps its measures. Phones know no visibility, and in a browser what is only clear can still be found. */
const HIDDEN = { opacity: 0, visibility: 'hidden' } as ViewStyle;

/** Screen readers get the content and the back button, not the frame's own English names. */
const UNNAMED = { accessible: false, accessibilityLabel: null, accessibilityRole: null };

export const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    {...UNNAMED}
    accessibilityHint={null}
    appearsOnIndex={0}
    disappearsOnIndex={BELOW}
    opacity={0.5}
  />
);

const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...UNNAMED} accessibilityHint={null} />
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1 },
});
