import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useState } from 'react';
import { Platform, type ScrollViewProps, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ContentBoundary } from '../layer/ContentBoundary';
import { liftSnacks } from '../snack/snackLift';
import { useSheetContent } from './useSheetContent';
import { type SheetOwner, useSheetMotion } from './useSheetMotion';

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
  extends SheetOwner,
    SheetSettings,
    Pick<ScrollViewProps, 'contentContainerStyle' | 'keyboardShouldPersistTaps'> {
  /** A fixed height; without it the sheet is as high as its content. */
  snapPoint?: number | string;
  /** Stays above the content while that scrolls. Only a sheet with a `snapPoint` has room for it. */
  fixedTop?: ReactNode;
  /** As `fixedTop`, below the content. */
  fixedBottom?: ReactNode;
  children?: ReactNode;
}

const HANDLE_HEIGHT = 24;

/**
 * What the bottom sheets of both kits share: how they open, close and scroll. They make room for the
 * keyboard by themselves, since the system draws it over an app's window instead of resizing that.
 */
export function SheetModal(props: SheetModalProps) {
  // Most sheets of a page are never opened.
  const [wasOpened, setWasOpened] = useState(props.visible);
  if (props.visible && !wasOpened) setWasOpened(true);
  return wasOpened && <OpenedSheet {...props} />;
}

function OpenedSheet({
  visible,
  onLeave,
  onBackPress,
  snapPoint,
  contentContainerStyle,
  keyboardShouldPersistTaps,
  fixedTop,
  fixedBottom,
  children,
  ...settings
}: SheetModalProps) {
  const { sheet, isOpen, motion } = useSheetMotion({ visible, onLeave, onBackPress });
  const top = useSheetContent(fixedTop, visible);
  const content = useSheetContent(children, visible);
  const bottom = useSheetContent(fixedBottom, visible);
  const insets = useSafeAreaInsets();
  const Boundary = use(ContentBoundary);
  const page = use(NavigationContext);
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (isOpen) return liftSnacks(height + HANDLE_HEIGHT - insets.bottom);
  }, [isOpen, height, insets.bottom]);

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
      {...motion}
      {...settings}
    >
      <NavigationContext value={page}>
        <View
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[styles.content, !isOpen && OUT_OF_REACH]}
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
        </View>
      </NavigationContext>
    </BottomSheetModal>
  );
}

// In a browser every scroll counts as a drag, also the one that brings a focused field into view.
const DISMISS_MODE = Platform.OS === 'web' ? 'none' : 'on-drag';

/** In a browser the Tab key would reach a sheet that is laid aside. Hidden once it has slid away. */
const OUT_OF_REACH = Platform.select({
  web: {
    visibility: 'hidden',
    transitionProperty: 'visibility',
    transitionDuration: '300ms',
  } as ViewStyle,
});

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

const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1 },
});
