/*
 * Shows picked files as a scrolling row of tiles: an icon for a PDF, a preview for anything else.
 * It owns no list: a press on the cross hands the parent a new array without that file, and the
 * tile goes once the parent passes it back. Without `onChange` the crosses are not drawn, and
 * `isSmall` shrinks tiles and icons.
 */
import { AppImage } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import type { PickedFile } from '#/platform/pickedFile';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import { isPdf } from './useAttachments';

interface FileStripProps {
  files: PickedFile[];
  /** Leaves room for writing, and shows no names. */
  isSmall?: boolean;
  /** Missing once they are on their way: none can be taken out any more. */
  onChange?: (files: PickedFile[]) => void;
}

/** The files that are to be sent, the first at the right, until they are taken out; nothing without any. */
export function FileStrip({ files, isSmall = false, onChange }: FileStripProps) {
  const styles = useStyledTheme(createFileStripStyles);
  // This return has to stay below the hook, since hooks must run in the same order on each render,
  // with or without files.
  if (files.length === 0) return null;
  // The same file may be picked twice, so the place is part of the key: `0 a` and `2 a` stay
  // distinct. Taking one out shifts the places, and the tiles after it are mounted anew. Removal
  // compares objects rather than addresses, so the twin from another pick stays.
  return (
    <RightToLeftScroller contentStyle={styles.tiles}>
      {files.map((file, place) => (
        <View key={`${place} ${file.uri}`} style={[styles.tile, isSmall && styles.smallTile]}>
          {isPdf(file) ? (
            <>
              <Icon
                name="file-lines"
                type="solid"
                size={isSmall ? 22 : 28}
                color={styles.pdf.color}
              />
              {!isSmall && (
                <NativeAppText variant="Caption01" numberOfLines={1}>
                  {file.name}
                </NativeAppText>
              )}
            </>
          ) : (
            <AppImage
              source={file.uri}
              resizeMode={isSmall ? 'contain' : 'cover'}
              style={StyleSheet.absoluteFill}
            />
          )}
          {onChange && (
            <Pressable
              role="button"
              aria-label={`${t('common.clear')} ${file.name}`}
              hitSlop={10}
              onPress={() => onChange(files.filter((other) => other !== file))}
              style={[styles.remove, isSmall ? styles.topLeft : styles.topRight]}
            >
              <Icon
                name="circle-xmark"
                type="solid"
                size={isSmall ? 14 : undefined}
                color={styles.removeIcon.color}
              />
            </Pressable>
          )}
        </View>
      ))}
    </RightToLeftScroller>
  );
}

/**
 * The preview fills its tile absolutely, and `overflow: 'hidden'` cuts it to the rounded corners.
 * `smallTile` has to follow `tile` in the style list to override its size. `pdf` and `removeIcon`
 * hold just a colour, which is read back for the icons.
 */
const createFileStripStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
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
    smallTile: { width: 65, height: 43, borderRadius: radii.sizeRadiiMd },
    pdf: { color: color.filePicker.pdfIcon },
    remove: { position: 'absolute' },
    topLeft: { top: 2, left: 2 },
    topRight: { top: 4, right: 4 },
    removeIcon: { color: color.filePicker.closeIcon },
  });
