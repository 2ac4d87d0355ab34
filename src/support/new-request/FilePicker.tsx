import { AppImage } from 'design-system';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useAction } from '#/core/requests/useAction';
import type { PickedFile } from '#/platform/pickedFile';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/Icon';
import { NativeAppText } from '#/widgets/NativeAppText';
import type { AppTheme } from '#/widgets/theme/appTheme';
import { useStyledTheme } from '#/widgets/theme/useTheme';
import { attachFiles, isPdf } from '../attachments/attachFiles';

interface FilePickerProps {
  files: PickedFile[];
  onChange: (files: PickedFile[]) => void;
}

/** Takes pictures and PDF files, and shows them until they are sent or taken out. */
export function FilePicker({ files, onChange }: FilePickerProps) {
  const styles = useStyledTheme(createFilePickerStyles);
  const { run: pick } = useAction(async () => onChange(await attachFiles(files)));

  return (
    <View style={styles.container}>
      <Pressable role="button" onPress={pick} style={styles.area}>
        <View style={styles.plus}>
          <Icon name="plus" size={14} color={styles.plusIcon.color} />
        </View>
        <NativeAppText variant="Caption02" style={styles.title}>
          {t('common.attachFile')}
        </NativeAppText>
        <NativeAppText variant="Caption01" textAlign="center" style={styles.format}>
          {t('common.fileFormat')}
        </NativeAppText>
      </Pressable>
      {files.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
          <View style={styles.tiles}>
            {files.map((file, place) => (
              <View key={`${place} ${file.uri}`} style={styles.tile}>
                {isPdf(file) ? (
                  <>
                    <Icon name="file-lines" type="solid" size={28} color={styles.pdf.color} />
                    <NativeAppText variant="Caption01" numberOfLines={1}>
                      {file.name}
                    </NativeAppText>
                  </>
                ) : (
                  <AppImage source={file.uri} resizeMode="cover" style={StyleSheet.absoluteFill} />
                )}
                <Pressable
                  role="button"
                  aria-label={`${t('common.clear')} ${file.name}`}
                  hitSlop={10}
                  onPress={() => onChange(files.filter((other) => other !== file))}
                  style={styles.remove}
                >
                  <Icon name="circle-xmark" type="solid" color={styles.removeIcon.color} />
                </Pressable>
              </View>
            ))}
          </View>
        </ScrollView>
      )}
    </View>
  );
}

const createFilePickerStyles = ({ color, palette, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    container: { gap: spacing.sizeSpacing3, marginTop: spacing.sizeSpacing4 },
    area: {
      alignItems: 'center',
      gap: spacing.sizeSpacing2,
      padding: spacing.sizeSpacing4,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: color.filePicker.border,
      borderRadius: radii.sizeRadiiLg,
      backgroundColor: color.filePicker.bg,
    },
    plus: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 28,
      height: 28,
      borderRadius: 14,
      backgroundColor: color.filePicker.bgIcon,
    },
    plusIcon: { color: color.filePicker.plusIcon },
    title: { color: palette.zinc07 },
    format: { color: color.filePicker.text },
    // The first file stands at the right, also when they don't fill the row.
    strip: { alignSelf: 'flex-end', maxWidth: '100%' },
    tiles: { flexDirection: 'row-reverse', gap: spacing.sizeSpacing2 },
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sizeSpacing1,
      width: 140,
      height: 90,
      overflow: 'hidden',
      paddingHorizontal: spacing.sizeSpacing2,
      borderWidth: 1,
      borderColor: color.filePicker.lightBorder,
      borderRadius: radii.sizeRadiiLg,
    },
    pdf: { color: color.filePicker.pdfIcon },
    remove: { position: 'absolute', top: 4, right: 4 },
    removeIcon: { color: color.filePicker.closeIcon },
  });
