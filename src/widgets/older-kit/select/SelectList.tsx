/*
 * Lays the options over the screen in a transparent modal, at the place that the caller measured.
 * A pressable layer fills the screen behind the list, so a press beside the list closes it while a
 * press on a row chooses that row. It holds no state and is visible for as long as it is mounted.
 */
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { SorvModal } from '../../SorvModal';
import type { PickerItem } from '../../sheets/DataPicker';
import { NativeAppText } from '../NativeAppText';
import type { AppTheme } from '../theme/appTheme';
import { useStyledTheme } from '../theme/useTheme';

/** Where on the screen a list lies. */
export interface SelectPlace {
  /**
   * The place is used directly as a style, so its fields must keep the names of style properties.
   */
  top: number;
  left: number;
  width: number;
}

interface SelectListProps<Id extends string | number> {
  data: readonly PickerItem<Id>[];
  label?: string;
  place: SelectPlace;
  /**
   * Gives only the id; the list stays open until the owner unmounts it.
   */
  onChoose: (id: Id) => void;
  onClose: () => void;
}

export function SelectList<Id extends string | number>({
  data,
  label,
  place,
  onChoose,
  onClose,
}: SelectListProps<Id>) {
  const styles = useStyledTheme(createSelectListStyles);
  return (
    <SorvModal visible label={label} transparent statusBarTranslucent onRequestClose={onClose}>
      <Pressable aria-label={t('common.close')} onPress={onClose} style={StyleSheet.absoluteFill} />
      <View style={[styles.list, place]}>
        <FlatList
          data={data}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <Pressable role="option" onPress={() => onChoose(item.id)} style={styles.item}>
              <NativeAppText forcePersianNumbers style={styles.title}>
                {item.title}
              </NativeAppText>
            </Pressable>
          )}
        />
      </View>
    </SorvModal>
  );
}

/**
 * Rows are at least 44 high, so 160 shows some three and a half of them and the rest scroll. The
 * clipping keeps rows inside the rounded corners.
 */
const createSelectListStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    list: {
      position: 'absolute',
      maxHeight: 160,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: color.selectBox.border,
      borderRadius: radii.sizeRadiiLg,
      backgroundColor: color.selectBox.dropDownBg,
    },
    item: { justifyContent: 'center', minHeight: 44, paddingHorizontal: spacing.sizeSpacing4 },
    title: { color: color.selectBox.dataTitle },
  });
