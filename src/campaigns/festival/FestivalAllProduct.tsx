/*
 * Lays out the page of a campaign without a product list of its own: the header, one list for each
 * of FIELDS, two cards into the catalogue and the footer. The festival feeds only the header and
 * the footer; each list fetches through its own hook.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { HorizontalProductsList } from '#/catalogue/sections/HorizontalProductsList';
import { CatalogueCard } from './CatalogueCard';
import { FestivalFooter } from './FestivalFooter';
import { FestivalHeader } from './FestivalHeader';
import type { Festival } from './festivalApi';
import { FIELDS, useFestivalAllProduct } from './useFestivalAllProduct';

interface FestivalAllProductProps {
  festival: Festival;
  remainingTime: number;
}

/** A campaign over the whole catalogue leads into it by field, by age and by popularity. */
export const FestivalAllProduct = ({ festival, remainingTime }: FestivalAllProductProps) => (
  <ScrollView>
    <FestivalHeader festival={festival} remainingTime={remainingTime} />
    {FIELDS.map((field) => (
      <Field key={field.id} field={field} />
    ))}
    <View style={styles.cards}>
      <CatalogueCard kind="newest" />
      <CatalogueCard kind="most_viewed" />
    </View>
    <FestivalFooter description={festival.footer_description} type={festival.type} />
  </ScrollView>
);

/**
 * A component rather than a part of the map above, because hooks may not be called in a loop's
 * callback: here each list has its own call of useFestivalAllProduct.
 */
const Field = ({ field }: { field: (typeof FIELDS)[number] }) => (
  <HorizontalProductsList
    {...useFestivalAllProduct(field)}
    openProductsInNewScreen={false}
    style={styles.field}
  />
);

const styles = StyleSheet.create({ field: { paddingTop: 16 }, cards: { gap: 16, padding: 24 } });
