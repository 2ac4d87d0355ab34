/*
 * Shows the files that came with a ticket message as a wrapping grid of small tiles. Each file is
 * first sorted by its type or by the ending of its address. A PDF becomes an icon with one line of
 * name, and anything else is handed to the image component as a picture. The component keeps no
 * state, and a message without files draws nothing.
 */
import { AppImage } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import type { TicketAttachment } from '../ticketApi';

/** The part of an address behind the last such sign. */
const after = (sign: string, address = '') => address.slice(address.lastIndexOf(sign) + 1).trim();

/**
 * A stated type decides alone. Only a missing or empty one falls back on the address, where
 * "files/bill.pdf" gives "pdf" and a missing address gives ''.
 */
const isPdf = ({ type, attachment }: TicketAttachment) =>
  type ? type === 'application/pdf' : after('.', attachment) === 'pdf';

/** What came with a message. It is shown, not opened. */
export function TicketAttachments({ attachments = [] }: { attachments?: TicketAttachment[] }) {
  // The hook stands before the early return because hooks must run in the same order on each
  // render, with files or without.
  const styles = useStyledTheme(createTicketAttachmentsStyles);
  if (attachments.length === 0) return null;
  return (
    <View style={styles.grid}>
      {attachments.map((file, place) => (
        <View key={`${place} ${file.attachment}`} style={styles.tile}>
          {isPdf(file) ? (
            <>
              <Icon name="file-lines" type="solid" size={28} color={styles.pdf.color} />
              <NativeAppText variant="Caption01" numberOfLines={1}>
                {file.name ?? after('/', file.attachment)}
              </NativeAppText>
            </>
          ) : (
            <AppImage source={file.attachment} aspectRatio={16 / 9} resizeMode="contain" />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * In a grid 300 wide, 48% caps a tile at 144, so two take 288 and leave 12 for the gap. The entry
 * `pdf` styles no element; it carries the theme's colour to the icon's prop.
 */
const createTicketAttachmentsStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    grid: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: spacing.sizeSpacing2 },
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sizeSpacing1,
      // Two stand side by side, also where there is less room.
      width: 155,
      maxWidth: '48%',
      height: 90,
      overflow: 'hidden',
      paddingHorizontal: spacing.sizeSpacing1,
      borderWidth: 1,
      borderColor: color.filePicker.lightBorder,
      borderRadius: radii.sizeRadiiLg,
      backgroundColor: color.background,
    },
    pdf: { color: color.filePicker.pdfIcon },
  });
