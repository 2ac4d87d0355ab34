/*
 * Helps the user compose a post about a certificate and share it. Tone, language and details are
 * chosen with chips, a text is generated from them on request, and the user may rewrite it in the
 * input. The hook owns the choices, the text and the confirmation; this file lays them out and
 * passes events back. Sharing stays disabled until the confirmation is ticked.
 */
import { Icon as KitIcon, type IconName as KitIconName } from 'design-system';
import { type ReactNode, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { Divider } from '#/widgets/Divider';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { AppCheckBox } from '#/widgets/older-kit/AppCheckBox';
import { Icon } from '#/widgets/older-kit/Icon';
import { Input } from '#/widgets/older-kit/Input';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { SorvModal } from '#/widgets/SorvModal';
import { column } from '../content/column';
import { ShareChip } from './ShareChip';
import { CERTIFICATE_LANG, CERTIFICATE_TONE } from './ShareSentence';
import { type SharedCertificate, useShareCertificate } from './useShareCertificate';

const HELP =
  'با انتخاب لحن، زبان و جزئیات موردنظر، یک متن پیشنهادی برای اشتراک‌گذاری در صفحات اجتماعی تولید می‌شود. پس از ساخت متن، نتیجه به‌صورت خودکار در کلیپ‌بورد کپی می‌شود و می‌توانید هنگام اشتراک‌گذاری آن را Paste کنید.';

/**
 * Apart from these two, the props describe the certificate and go to the hook as they are.
 */
interface ShareCertificateModalProps extends SharedCertificate {
  visible: boolean;
  onClose: () => void;
}

/** Finds the words for a post with the certificate. What was chosen and written stays while it is closed. */
export function ShareCertificateModal({
  visible,
  onClose,
  ...certificate
}: ShareCertificateModalProps) {
  const styles = useStyledTheme(createShareCertificateModalStyles);
  // Called outside SorvModal, so the choices and the text belong to this component and do not
  // depend on whether the modal's content is mounted. They are lost only when the parent unmounts
  // or re-keys this component.
  const share = useShareCertificate(certificate);
  // Needed to bring the text area into view, as it is the last thing in the scroll view and may
  // lie below the visible part.
  const scroller = useRef<ScrollView>(null);

  return (
    <SorvModal visible={visible} animationType="slide" onRequestClose={onClose}>
      <AppHeader
        textAlign="right"
        options={{ headerTitle: t('certificate.shareIn', { name: 'صفحات اجتماعی' }) }}
        leftComponent={() => (
          <Pressable role="button" aria-label={t('common.close')} hitSlop={12} onPress={onClose}>
            <Icon name="xmark" />
          </Pressable>
        )}
      />
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={styles.help}>
          <NativeAppText variant="Body01" color="body">
            {HELP}
          </NativeAppText>
        </View>
        <ChipGroup title={t('certificate.contentTone')} icon="Messages">
          <ShareChip
            {...share.toneChip(CERTIFICATE_TONE.FORMAL)}
            title={t('certificate.formal')}
            icon="briefcase"
          />
          <ShareChip
            {...share.toneChip(CERTIFICATE_TONE.INFORMAL)}
            title={t('certificate.informal')}
            icon="face-smile"
          />
        </ChipGroup>
        <ChipGroup title={t('certificate.langType')} icon="Networkworld">
          <ShareChip {...share.langChip(CERTIFICATE_LANG.EN)} title={t('certificate.en')} />
          <ShareChip {...share.langChip(CERTIFICATE_LANG.FA)} title={t('certificate.fa')} />
        </ChipGroup>
        <ChipGroup title={t('certificate.detail')}>
          <ShareChip {...share.titleChip} role="checkbox" title={t('certificate.courseTitle')} />
          <ShareChip {...share.emojiChip} role="checkbox" title={t('certificate.emoji')} />
        </ChipGroup>
        <Divider dashed />
        <View style={[styles.row, styles.ends]}>
          <NativeAppText variant="Body01">
            {t('certificate.descOfSocial', { name: '' }).trim()}
          </NativeAppText>
          <AppButton
            title={t('certificate.createText')}
            variant="outline"
            rightComponent={() => <KitIcon name="Textai" size={20} color={styles.sparkle.color} />}
            onPress={() => {
              // Pressing again asks for a text again, with the choices as they stand. The scroll
              // follows so that the user sees the outcome next to the footer, where it is
              // confirmed.
              share.handleGenerateText();
              scroller.current?.scrollToEnd();
            }}
          />
        </View>
        <Input
          mode="text-area"
          placeholder={t('certificate.descPlaceholder')}
          value={share.text}
          onChangeText={share.edit}
        />
      </ScrollView>
      <View style={styles.footer}>
        <AppCheckBox
          title={t('certificate.createConfirm')}
          checked={share.isConfirmed}
          onChange={share.setIsConfirmed}
        />
        <WideButton
          title={t('certificate.confirmAndShare')}
          disabled={!share.isConfirmed}
          inProgress={share.isSharing}
          onPress={share.downloadAndShareImage}
        />
      </View>
    </SorvModal>
  );
}

/**
 * The children are chips. The group only lays them out and does not enforce a single choice; that
 * follows from the isChosen values the hook gives them.
 */
interface ChipGroupProps {
  title: string;
  /**
   * Drawn by the design-system icon, whose names differ from those of the older kit used for the
   * chips and the close button.
   */
  icon?: KitIconName;
  children: ReactNode;
}

/**
 * Tone and language chips keep the default radio role, as one excludes the other. The chips for
 * title and emoji are given the checkbox role, because both may be on together.
 */
function ChipGroup({ title, icon, children }: ChipGroupProps) {
  // Uses the same style factory as the modal, so the heading row and the chip row share one gap
  // and direction with the rows outside the group.
  const styles = useStyledTheme(createShareCertificateModalStyles);
  return (
    <View style={styles.group}>
      <View style={styles.row}>
        {icon && <KitIcon name={icon} size={20} color={styles.sparkle.color} />}
        <NativeAppText variant="Body01">{title}</NativeAppText>
      </View>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

/**
 * Colours and spacing come from the older kit's theme. The sparkle entry is no style for a view:
 * it carries the text colour to the design-system icons, which take it as a prop and so match the
 * text beside them. The ends entry is combined with row and changes only how its children are
 * spread.
 */
const createShareCertificateModalStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    content: { ...column, gap: spacing.sizeSpacing4, padding: spacing.sizeSpacing4 },
    help: {
      padding: spacing.sizeSpacing3,
      borderRadius: radii.sizeRadiiLg,
      backgroundColor: color.lightBG,
    },
    group: { gap: spacing.sizeSpacing2 },
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sizeSpacing2 },
    ends: { justifyContent: 'space-between' },
    sparkle: { color: color.text.primary },
    footer: { ...column, gap: spacing.sizeSpacing3, padding: spacing.sizeSpacing4 },
  });
