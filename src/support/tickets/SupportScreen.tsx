/*
 * Shows the user's support tickets, with a button at the foot for a new one. The hook supplies the
 * tickets, the loading state and both ways to navigate. From these the screen draws skeletons
 * while loading, a picture with a text when there is no ticket, or the list. The hint about the
 * FAQ goes with the last two, and the button stays in all cases.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { useFootBar } from '#/widgets/useFootBar';
import { FaqHint } from '../FaqHint';
import { SupportItem } from './SupportItem';
import { SupportItemLoader } from './SupportItemLoader';
import { TicketsPicture } from './TicketsPicture';
import { useSupport } from './useSupport';

/**
 * Serves only as keys and as the number of placeholders.
 */
const SKELETONS = [1, 2, 3, 4];

/** What the user asked the support team, and the way to ask anew. */
export function SupportScreen() {
  const styles = useStyledTheme(createSupportScreenStyles);
  const { tickets, isLoading, openTicket, createTicket } = useSupport();
  // The hook gives an empty list until the first answer is there, so the length alone would show
  // the empty page while loading.
  const isEmpty = !isLoading && tickets.length === 0;

  // One element for two places: above the picture when there are no tickets, and below the list
  // otherwise. It stands outside the list, so it doesn't scroll away with the rows.
  const hint = (
    <View style={styles.hint}>
      <Icon name="circle-info" type="solid" size={16} />
      <FaqHint style={styles.hintText} />
    </View>
  );

  // `useFootBar` is called within this tree. An early return above it, for loading for example,
  // would change the order of hooks between renders. In the list, a ticket without an id is keyed
  // by its position, so the fourth one gets "place 3".
  return (
    <View style={[styles.screen, isLoading && styles.loaders]}>
      {isLoading && SKELETONS.map((key) => <SupportItemLoader key={key} />)}
      {isEmpty && (
        <>
          {hint}
          <PagePlaceholder
            image={<TicketsPicture />}
            title={t('profile.emptySupportText')}
            style={styles.empty}
          />
        </>
      )}
      {tickets.length > 0 && (
        <>
          <FlatList
            data={tickets}
            keyExtractor={({ id }, index) => String(id ?? `place ${index}`)}
            renderItem={({ item }) => <SupportItem data={item} onPress={openTicket} />}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
          />
          {hint}
        </>
      )}
      <View {...useFootBar()} style={styles.foot}>
        <WideButton
          title={t('profile.newRequest')}
          iconRight="plus"
          variant="outline"
          inProgress={isLoading}
          onPress={createTicket}
        />
      </View>
    </View>
  );
}

/**
 * `loaders` is added only while loading, since the skeletons stand directly in the screen. The
 * real rows get the same gap and top padding from `list`, inside the scrolling content.
 */
const createSupportScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      paddingHorizontal: spacing.sizeSpacing4,
      backgroundColor: color.background,
    },
    loaders: { gap: spacing.sizeSpacing3, paddingTop: spacing.sizeSpacing4 },
    list: { gap: spacing.sizeSpacing3, paddingVertical: spacing.sizeSpacing4 },
    hint: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sizeSpacing2,
      paddingVertical: spacing.sizeSpacing3,
    },
    // By night the older screens have a ground of their own.
    empty: { backgroundColor: 'transparent' },
    foot: { paddingBottom: spacing.sizeSpacing6 },
    hintText: { flex: 1 },
  });
