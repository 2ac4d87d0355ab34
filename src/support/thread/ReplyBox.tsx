/*
 * Draws the foot of a ticket thread: the attached files, the message field, a clip to add files
 * and the button to send. It holds no state of its own, as the form, the files and the ticket all
 * come from the thread that useTicketThread returns. The screen and this box thus work on the same
 * object.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { BrandSpinner } from '#/widgets/BrandSpinner';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { Icon } from '#/widgets/older-kit/Icon';
import { Input } from '#/widgets/older-kit/Input';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { useFootBar } from '#/widgets/useFootBar';
import { FileStrip } from '../attachments/FileStrip';
import type { useTicketThread } from './useTicketThread';

/** Where the person writes on, with files if they like. */
export function ReplyBox({ thread }: { thread: ReturnType<typeof useTicketThread> }) {
  const styles = useStyledTheme(createReplyBoxStyles);
  // The ticket is undefined until it has been loaded. The box may be on screen by then, so its
  // send button shows progress until there is a ticket to answer.
  const { ticket, form, attach, isAttaching, setFiles } = thread;

  // During sending the strip gets no onChange and the clip is disabled, so the list of files stays
  // as it was sent. While a file is being attached, the send button is off, or the answer could
  // leave without that file.
  return (
    <View {...useFootBar()} style={styles.box}>
      <FileStrip
        files={form.values.attachment}
        isSmall
        onChange={form.isSending ? undefined : setFiles}
      />
      <Input
        {...form.field('message')}
        mode="outlined"
        multiline
        hasFloatPlaceholder={false}
        aria-label={t('profile.writeAnswer')}
        prefixComponent={
          <Pressable
            role="button"
            aria-label={t('common.attachFile')}
            disabled={form.isSending}
            onPress={attach}
            style={styles.clip}
          >
            {isAttaching ? <BrandSpinner size={20} /> : <Icon name="paperclip" />}
          </Pressable>
        }
        suffixComponent={
          <AppButton
            title={t('common.send')}
            variant="text"
            disabled={!form.isValid || isAttaching}
            inProgress={!ticket || form.isSending}
            onPress={form.send}
          />
        }
      />
    </View>
  );
}

/**
 * The clip has a fixed 32 by 32, so the field keeps its shape when a spinner of 20 replaces the
 * icon.
 */
const createReplyBoxStyles = ({ spacing }: AppTheme) =>
  StyleSheet.create({
    box: { gap: spacing.sizeSpacing2, paddingVertical: spacing.sizeSpacing3 },
    clip: { alignItems: 'center', justifyContent: 'center', width: 32, height: 32 },
  });
