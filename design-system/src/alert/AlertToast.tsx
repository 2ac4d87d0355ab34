/*
 * Wraps an alert in a layer that slides and fades over the screen. `visible` belongs to the owner,
 * while the inner `isIn` drives the motion, so the layer can slide out before the owner hears of
 * it. One effect sets the timers for both steps and clears them when `visible` changes or the
 * toast unmounts.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';
import { AlertContent, type AlertContentProps } from './AlertContent';

/**
 * Both the transition and the wait before `dismiss` use this, so the owner is told only when the
 * slide has had its time.
 */
const SLIDE_TIME = 100;
const SLIDE_DISTANCE = 100;

export interface AlertToastProps extends AlertContentProps {
  visible?: boolean;
  position?: 'top' | 'bottom';
  /** Milliseconds until it leaves by itself; with 0 it stays. */
  duration?: number;
  /** Called when it has left the screen, and by the close button. */
  onDismiss?: () => void;
}

/** An alert that slides in over the screen. Its owner takes it away with `visible`. */
export function AlertToast({
  visible = false,
  position = 'top',
  duration = 4000,
  onClose,
  onDismiss,
  style,
  ...content
}: AlertToastProps) {
  const [isIn, setIsIn] = useState(false);
  // An effect event calls the newest `onDismiss` without being a dependency, so a new callback on
  // each render doesn't restart the timers.
  const dismiss = useEffectEvent(() => onDismiss?.());

  useEffect(() => {
    setIsIn(visible);
    if (visible && duration <= 0) return;
    // With 4000 the slide out starts at 4000 ms and `dismiss` follows at 4100. When `visible`
    // turns false, they come at 0 and 100.
    const timeLeft = visible ? duration : 0;
    const leaving = setTimeout(() => setIsIn(false), timeLeft);
    const gone = setTimeout(dismiss, timeLeft + SLIDE_TIME);
    return () => {
      clearTimeout(leaving);
      clearTimeout(gone);
    };
  }, [visible]);

  const offScreen = position === 'top' ? -SLIDE_DISTANCE : SLIDE_DISTANCE;

  return (
    <Animated.View
      aria-hidden={!isIn}
      pointerEvents={visible ? 'auto' : 'none'}
      style={[
        styles.layer,
        sliding,
        position === 'top' ? styles.top : styles.bottom,
        { opacity: isIn ? 1 : 0, transform: [{ translateY: isIn ? 0 : offScreen }] },
      ]}
    >
      <AlertContent
        {...content}
        onClose={() => {
          onClose?.();
          onDismiss?.();
        }}
        style={[styles.box, style]}
      />
    </Animated.View>
  );
}

const sliding: CSSTransitionProperties = {
  transitionProperty: ['opacity', 'transform'],
  transitionDuration: SLIDE_TIME,
};

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 9999,
  },
  top: { top: 0 },
  bottom: { bottom: 0 },
  box: {
    margin: 16,
    shadowColor: 'black',
    shadowOpacity: 0.15,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 8,
    elevation: 8,
  },
});
