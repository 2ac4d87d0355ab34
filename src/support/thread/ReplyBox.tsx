import { AppImage } from 'design-system';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/AppButton';
import { Icon } from '#/widgets/Icon';
import { Input } from '#/widgets/Input';
import type { AppTheme } from '#/widgets/theme/appTheme';
import { useStyledTheme } from '#/widgets/theme/useTheme';
import { useFootBar } from '#/widgets/useFootBar';
import { isPdf } from '../attachments/attachFiles';
import type { useTicketThread } from './useTicketThread';

/** Where the person writes on, with files if they like. */
export function ReplyBox({ thread }: { thread: ReturnType<typeof useTicketThread> }) {
  const styles = useStyledTheme(createReplyBoxStyles);
  const { ticket, form, attach, detach, send, isSending } = thread;
  const { attachment } = form.values;

  return (
    <View {...useFootBar()} style={styles.box}>
      {attachment.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
          <View style={styles.tiles}>
            {attachment.map((file, place) => (
              <View key={`${place} ${file.uri}`} style={styles.tile}>
                {isPdf(file) ? (
                  <Icon name="file-lines" type="solid" size={22} color={styles.pdf.color} />
                ) : (
                  <AppImage
                    source={file.uri}
                    resizeMode="contain"
                    style={StyleSheet.absoluteFill}
                  />
                )}
                <Pressable
                  role="button"
                  aria-label={`${t('common.clear')} ${file.name}`}
                  hitSlop={10}
                  onPress={() => detach(file)}
                  style={styles.remove}
                >
                  <Icon
                    name="circle-xmark"
                    type="solid"
                    size={14}
                    color={styles.removeIcon.color}
                  />
                </Pressable>
              </View>
            ))}
          </View>
        </ScrollView>
      )}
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
            disabled={isSending}
            onPress={attach}
            style={styles.clip}
          >
            <Icon name="paperclip" />
          </Pressable>
        }
        suffixComponent={
          <AppButton
            title={t('common.send')}
            variant="text"
            disabled={!form.isValid}
            inProgress={!ticket || isSending}
            onPress={send}
          />
        }
      />
    </View>
  );
}

const createReplyBoxStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    box: { gap: spacing.sizeSpacing2, paddingVertical: spacing.sizeSpacing3 },
    strip: { alignSelf: 'flex-end', maxWidth: '100%' },
    tiles: { flexDirection: 'row-reverse', gap: spacing.sizeSpacing2 },
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 65,
      height: 43,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: color.filePicker.lightBorder,
      borderRadius: radii.sizeRadiiMd,
    },
    pdf: { color: color.filePicker.pdfIcon },
    remove: { position: 'absolute', top: 2, left: 2 },
    removeIcon: { color: color.filePicker.closeIcon },
    clip: { alignItems: 'center', justifyContent: 'center', width: 32, height: 32 },
  });
