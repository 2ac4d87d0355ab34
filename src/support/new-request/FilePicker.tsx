/*
 * Draws the dashed area that starts picking files and, below it, the strip of those already
 * picked. It keeps no state: the files come in from the caller, a press goes out through onPress,
 * and a change made in the strip goes out through onChange. The caller has to pass the new list
 * back in for it to be seen.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { PickedFile } from '#/platform/pickedFile';
import { t } from '#/texts/t';
import { BrandSpinner } from '#/widgets/BrandSpinner';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { Plate } from '#/widgets/Plate';
import { FileStrip } from '../attachments/FileStrip';

interface FilePickerProps {
  files: PickedFile[];
  /**
   * Takes the whole list that should now stand, not just the file that was added or taken out.
   */
  onChange: (files: PickedFile[]) => void;
  /**
   * Puts a spinner in the place of the plus. Both are 28 in size, so the area does not jump when
   * one replaces the other.
   */
  isAttaching: boolean;
  onPress: () => void;
}

/** Takes pictures and PDF files, and shows them until they are sent or taken out. */
export function FilePicker({ files, onChange, isAttaching, onPress }: FilePickerProps) {
  const styles = useStyledTheme(createFilePickerStyles);

  return (
    <View style={styles.container}>
      <Pressable role="button" onPress={onPress} style={styles.area}>
        {isAttaching ? (
          <BrandSpinner size={28} />
        ) : (
          <Plate size={28} color={styles.plus.color}>
            <Icon name="plus" size={14} color={styles.plusIcon.color} />
          </Plate>
        )}
        <NativeAppText variant="Caption02" style={styles.title}>
          {t('common.attachFile')}
        </NativeAppText>
        <NativeAppText variant="Caption01" textAlign="center" style={styles.format}>
          {t('common.fileFormat')}
        </NativeAppText>
      </Pressable>
      <FileStrip files={files} onChange={onChange} />
    </View>
  );
}

/**
 * The entries plus and plusIcon are not laid on any view. Only their colour is read, because Plate
 * and Icon take it as a prop.
 */
const createFilePickerStyles = ({ color, radii, spacing }: AppTheme) =>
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
    plus: { color: color.filePicker.bgIcon },
    plusIcon: { color: color.filePicker.plusIcon },
    title: { color: color.text.body },
    format: { color: color.filePicker.text },
  });
