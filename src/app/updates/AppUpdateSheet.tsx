/*
 * Draws a bottom sheet with the notice's own text and three answers to it: the store, a direct
 * download, or not now. It keeps no state: the parent decides by visible whether it shows, and the
 * header, the back press and the three buttons all lead to the parent's onClose. The links come
 * from useUpdateLinks, which is given the same notice as the text.
 */
import { StyleSheet, View } from 'react-native';
import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';
import { t } from '#/texts/t';
import { Logo } from '#/widgets/Logo';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { AppText } from '#/widgets/older-kit/AppText';
import { BottomSheetHeader } from '#/widgets/older-kit/sheets/BottomSheetHeader';
import { BottomSheetLayout } from '#/widgets/older-kit/sheets/BottomSheetLayout';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { useUpdateLinks } from './useUpdateLinks';

interface Props {
  visible: boolean;
  onClose(): void;
  /**
   * With null the sheet still draws, but without a text, and the download is handed an undefined
   * link.
   */
  appUpdateObject: AppUpdateInfo | null;
}

/** Offers a newer build that nobody is forced to take. */
export function AppUpdateSheet({ visible, onClose, appUpdateObject }: Props) {
  const styles = useStyledTheme(createAppUpdateSheetStyles);
  const { openStore, openDownload } = useUpdateLinks(appUpdateObject);
  // Returns a press handler instead of running one, so closeAfter(openStore) can be written
  // straight into onPress. The sheet closes in the same press and does not wait for the link:
  // openStore reports a failure by itself, by then perhaps with the sheet gone.
  const closeAfter = (open: () => void) => () => {
    open();
    onClose();
  };

  return (
    <BottomSheetLayout visible={visible} onDropBackPress={onClose}>
      <BottomSheetHeader
        title={t('common.updateApp')}
        icon="rotate"
        iconType="duotone"
        onClose={onClose}
      />
      <View style={styles.content}>
        <View style={styles.logo}>
          <Logo width={85} height={100} />
        </View>
        <AppText variant="Body01" color="body" textAlign="right" style={styles.text}>
          {appUpdateObject?.text}
        </AppText>
        <WideButton title={t('common.update')} onPress={closeAfter(openStore)} />
        <View style={styles.otherWays}>
          <AppButton
            title={t('common.downloadFromWebSite')}
            variant="text"
            style={styles.otherWay}
            onPress={closeAfter(openDownload)}
          />
          <AppButton
            title={t('common.notNow')}
            variant="text"
            color="secondary"
            style={styles.otherWay}
            onPress={onClose}
          />
        </View>
      </View>
    </BottomSheetLayout>
  );
}

const createAppUpdateSheetStyles = (theme: AppTheme) =>
  StyleSheet.create({
    content: { paddingBottom: theme.spacing.sizeSpacing4 },
    logo: { alignSelf: 'center', marginTop: -35 },
    text: { marginBottom: theme.spacing.sizeSpacing4 },
    otherWays: { flexDirection: 'row-reverse', marginTop: theme.spacing.sizeSpacing2 },
    otherWay: { flex: 1 },
  });
