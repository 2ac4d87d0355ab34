/*
 * Draws the button of this kit from a `Look`, which `createAppButtonStyles` turns into sizes and
 * theme colours. The content is a row: left component, left icon, title, right component, then an
 * image or the right icon. During progress that row turns transparent but stays laid out, which
 * holds the button's width while the spinner lies over it. Presses go through `pressOf`, except
 * those made through the ref.
 */
import { Spinner } from 'design-system';
import { buttonRole, pressOf } from 'design-system/foundation';
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import {
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon, type IconName, type IconType } from './Icon';
import { NativeAppText } from './NativeAppText';
import type { AppTheme } from './theme/appTheme';
import type { ButtonColor } from './theme/color';
import { useStyledTheme } from './theme/useTheme';

interface Look {
  color: ButtonColor;
  variant: 'fill' | 'outline' | 'text';
  size: 'large' | 'small';
  /** A full button stretches across its parent. */
  width: 'normal' | 'full';
  /**
   * Selects the theme's disabled colours as well as stopping presses.
   */
  disabled: boolean;
}

/**
 * The look is optional here; the defaults in `AppButton` fill it before the styles are made.
 */
export interface AppButtonProps extends Partial<Look> {
  title?: string;
  /** Shows the spinner in place of the content and takes no presses; size and colours stay. */
  inProgress?: boolean;
  /** Tells screen readers which one of several is chosen. */
  selected?: boolean;
  iconRight?: IconName;
  iconLeft?: IconName;
  iconStyle?: IconType;
  iconRightStyle?: StyleProp<TextStyle>;
  iconLeftStyle?: StyleProp<TextStyle>;
  /** Takes the place of `iconRight`. */
  imageRight?: ImageSourcePropType;
  /**
   * Stands between the title and the right icon or image, in a box of 24 by 24 like its left
   * counterpart.
   */
  rightComponent?: () => ReactNode;
  leftComponent?: () => ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to the title and also to the left icon, where it overrides `iconLeftStyle`; the right
   * icon does not get it.
   */
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  /** Keeps the button from dimming while it is pressed. */
  disableHover?: boolean;
  ref?: Ref<AppButtonHandle>;
}

/**
 * What a ref to the button holds, in place of the native view. `press` calls `onPress` directly,
 * without passing through the touchable or `pressOf`.
 */
interface AppButtonHandle {
  press: (event: GestureResponderEvent) => void;
}

export function AppButton({
  title,
  color = 'primary',
  variant = 'fill',
  size = 'small',
  width = 'normal',
  disabled = false,
  inProgress = false,
  selected,
  iconRight,
  iconLeft,
  iconStyle = 'solid',
  iconRightStyle,
  iconLeftStyle,
  imageRight,
  rightComponent,
  leftComponent,
  onPress,
  style,
  textStyle,
  testID = 'container',
  disableHover = false,
  ref,
}: AppButtonProps) {
  const styles = useStyledTheme((theme) =>
    createAppButtonStyles(theme, { color, variant, size, width, disabled }),
  );
  // Without a dependency list the handle is renewed on every render, so `press` runs the latest
  // `onPress`. With an empty list it would keep the first one.
  useImperativeHandle(ref, () => ({ press: (event) => onPress?.(event) }));
  // Takes the colour from the finished title style, so icons and spinner follow variant and
  // disabled state. A colour in `textStyle` does not reach the spinner or the right icon.
  const icon = { type: iconStyle, size: size === 'large' ? 15 : 13, color: styles.title.color };

  return (
    <TouchableOpacity
      testID={testID}
      {...buttonRole(selected)}
      {...pressOf({
        title,
        inProgress,
        disabled,
        activeOpacity: disableHover ? 1 : 0.75,
        onPress,
      })}
      style={[styles.container, style]}
    >
      <View style={[styles.content, inProgress && styles.hidden]}>
        {leftComponent && <View style={styles.leftComponent}>{leftComponent()}</View>}
        {iconLeft && (
          <Icon
            {...icon}
            name={iconLeft}
            customStyle={[styles.iconLeft, iconLeftStyle, textStyle]}
          />
        )}
        <NativeAppText
          testID="textContainer"
          variant={size === 'large' ? 'ButtonText' : 'Body01'}
          forcePersianNumbers
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.title, textStyle]}
        >
          {title}
        </NativeAppText>
        {rightComponent && <View style={styles.rightComponent}>{rightComponent()}</View>}
        {imageRight ? (
          <Image source={imageRight} style={styles.image} />
        ) : (
          iconRight && (
            <Icon {...icon} name={iconRight} customStyle={[styles.iconRight, iconRightStyle]} />
          )
        )}
      </View>
      {inProgress && (
        <View testID="loadingContainer" style={styles.progress}>
          <Spinner size={20} color={styles.title.color} aria-hidden />
        </View>
      )}
    </TouchableOpacity>
  );
}

function createAppButtonStyles(theme: AppTheme, { color, variant, size, width, disabled }: Look) {
  const { spacing, radii } = theme;
  const scheme = theme.color.button[color];
  // Completes the names of the theme's colour keys: a disabled outline button reads
  // `backgroundDisabled`, `textColorDisabled` and `borderColorDisabled` from `scheme.outline`, an
  // enabled one the same names without the ending. Each variant in the theme therefore needs both
  // sets.
  const state = disabled ? 'Disabled' : '';
  const isLarge = size === 'large';
  // Separates the title from icons and the image; the component boxes use a smaller fixed margin.
  const gap = isLarge ? spacing.sizeSpacing3 : spacing.sizeSpacing2;
  const component = { width: 24, height: 24 };

  return StyleSheet.create({
    container: {
      height: isLarge ? 48 : 40,
      paddingHorizontal: isLarge ? spacing.sizeSpacing5 : spacing.sizeSpacing3,
      justifyContent: 'center',
      alignSelf: width === 'full' ? 'stretch' : 'flex-start',
      maxWidth: '100%',
      borderRadius: radii.sizeRadiiLg,
      backgroundColor: scheme[variant][`background${state}`],
      ...(variant === 'outline' && {
        borderWidth: theme.size.sizeBorder1,
        borderColor: scheme.outline[`borderColor${state}`],
      }),
    },
    content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    hidden: { opacity: 0 },
    title: { flexShrink: 1, color: scheme[variant][`textColor${state}`] },
    iconLeft: { marginRight: gap },
    iconRight: { marginLeft: gap },
    image: { ...component, marginLeft: gap },
    leftComponent: { ...component, marginRight: spacing.sizeSpacing1 },
    rightComponent: { ...component, marginLeft: spacing.sizeSpacing1 },
    progress: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  });
}
