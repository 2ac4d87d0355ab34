import { useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '#/texts/t';
import { PagePlaceholder } from '../PagePlaceholder';
import { SearchPicture } from '../pictures/SearchPicture';
import { DropDownRow, type FaqItem } from './DropDownRow';
import { NativeAppText } from './NativeAppText';
import type { AppTheme } from './theme/appTheme';
import { useStyledTheme } from './theme/useTheme';

interface DropDownBoxProps {
  data?: FaqItem[];
  loading?: boolean;
  title?: string;
  /** Without a list of their own the rows suit a screen that scrolls itself. */
  renderWithFlatList?: boolean;
  renderAsHtml?: boolean;
  /** Opens the first row from the start. */
  isOpen?: boolean;
  hasIcon?: boolean;
  /** Numbers the questions; HTML has no numbers. */
  showIndexes?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Questions that open to their answers, each by itself. */
export function DropDownBox({
  data = [],
  loading = false,
  title,
  renderWithFlatList = true,
  renderAsHtml = false,
  isOpen = false,
  hasIcon = true,
  showIndexes = false,
  style,
  testID,
}: DropDownBoxProps) {
  const styles = useStyledTheme(createDropDownBoxStyles);
  const [openRows, setOpenRows] = useState(isOpen ? [0] : []);
  const toggle = (row: number) =>
    setOpenRows((rows) =>
      rows.includes(row) ? rows.filter((open) => open !== row) : [...rows, row],
    );

  const renderRow = (item: FaqItem, index: number) => (
    <DropDownRow
      key={index}
      item={item}
      number={showIndexes ? index + 1 : undefined}
      renderAsHtml={renderAsHtml}
      hasIcon={hasIcon}
      isOpen={openRows.includes(index)}
      onPress={() => toggle(index)}
    />
  );

  return (
    <View style={[styles.box, style]} testID={testID}>
      {!!title && (
        <NativeAppText variant="Button02" color="onBackground" style={styles.title}>
          {title}
        </NativeAppText>
      )}
      {loading ? (
        <ActivityIndicator />
      ) : renderWithFlatList ? (
        <FlatList
          data={data}
          extraData={openRows}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => renderRow(item, index)}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          ListEmptyComponent={
            <PagePlaceholder
              image={<SearchPicture />}
              title={t('explore.explorePlaceholderTitle')}
              style={styles.empty}
            />
          }
        />
      ) : (
        data.map(renderRow)
      )}
    </View>
  );
}

const createDropDownBoxStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    // Shrinks to the room that a screen has for it, so that its list can scroll.
    box: { width: '100%', flexShrink: 1, backgroundColor: color.background },
    // It stands on the box's own ground.
    empty: { backgroundColor: 'transparent' },
    title: { marginBottom: spacing.sizeSpacing4 },
  });
