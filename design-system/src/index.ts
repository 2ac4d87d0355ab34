export { BaseAccordion } from './accordion/BaseAccordion';
export { Alert, Alert as AlertDefault } from './alert/Alert';
export { AppBadge } from './badge/AppBadge';
export { AppBottomSheet } from './bottom-sheet/AppBottomSheet';
export { BottomSheetContext, useBottomSheetContext } from './bottom-sheet/BottomSheetContext';
export { AppButton } from './button/AppButton';
export { Spinner } from './button/Spinner';
export { ButtonGroup } from './button-group/ButtonGroup';
export { ButtonGroupButton } from './button-group/ButtonGroupButton';
export { Chip } from './chip/Chip';
export { Checkbox } from './choice/Checkbox';
export { Radio, Radio as RadioDefault } from './choice/Radio';
export { Switch, Switch as SwitchDefault } from './choice/Switch';
export { ThousandSeparator, toEnglishDigits, toPersianDigits } from './digits';
export { HowToLearnCard } from './display-card/HowToLearnCard';
export { InstructorCard } from './display-card/InstructorCard';
export { FileUploader } from './file-uploader/FileUploader';
export { default as Icon, type IconName } from './icon/Icon';
export { ICON_NAMES } from './icon/iconNames';
export { IconButton } from './icon-button/IconButton';
export { AppImage } from './image/AppImage';
export { AppInput } from './input/AppInput';
export { Pagination } from './pagination/Pagination';
export { ProductCardGrid } from './product-card/ProductCardGrid';
export { ProductCardList } from './product-card/ProductCardList';
export { ProgressBar } from './progress-bar/ProgressBar';
export { Rating, Rating as RatingDefault } from './rating/Rating';
export { SegmentControl } from './segment-control/SegmentControl';
export { Snackbar, Snackbar as SnackbarDefault } from './snack/Snackbar';
export { SnackbarHost } from './snack/SnackbarHost';
export {
  configureSnackDefaults,
  hideSnack,
  type SnackOptions,
  showSnack,
} from './snack/snackService';
export { Stepper } from './stepper/Stepper';
export { StickyButton } from './sticky-button/StickyButton';
export { Tabs } from './tabs/Tabs';
export { AppText } from './text/AppText';
export { commonStyles } from './text/commonStyles';
export { NativeText } from './text/NativeText';
export type { Theme, ThemeName } from './theme/theme';
export { ThemeProvider, useStyledTheme, useTheme } from './theme/theme';
export type { TextVariant } from './theme/typography';
export { Tooltip } from './tooltip/Tooltip';
