/*
 * Shows the common questions as three tabs of folding lists under one search field. The hook
 * useCommonQuestions owns the search text and the request, and hands over three lists that are
 * already filtered. This screen wraps each list in a tab for TopTabLayout and sends what is typed
 * back through setSearch.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { DropDownBox } from '#/widgets/older-kit/DropDownBox';
import type { FaqItem } from '#/widgets/older-kit/DropDownRow';
import { Icon } from '#/widgets/older-kit/Icon';
import { Input } from '#/widgets/older-kit/Input';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { TopTabLayout } from './TopTabLayout';
import { useCommonQuestions } from './useCommonQuestions';

/**
 * Each key serves twice: as the tab's key and, after "profile.", as the key of its title. A
 * changed spelling here needs the same change in the texts.
 */
type TabKey = 'buySubscrition' | 'viewAndCertification' | 'supportandPayment';

/** Answers to what people ask most, in three tabs and with one search over all. */
export function CommonQuestionsScreen() {
  const styles = useStyledTheme(createCommonQuestionsScreenStyles);
  const { search, setSearch, request, purchase, payment, certificates } = useCommonQuestions();

  // A failure takes the place of the whole screen, search field included. The check stands below
  // the hooks, since they must run in the same order on every render.
  if (request.failure) return <AwaitedContent {...request} />;

  const createTab = (key: TabKey, items: FaqItem[]) => ({
    key,
    name: t(`profile.${key}`),
    component: (
      <DropDownBox data={items} loading={request.isLoading} renderAsHtml style={styles.list} />
    ),
  });
  const screens = [
    createTab('buySubscrition', purchase),
    createTab('viewAndCertification', payment),
    createTab('supportandPayment', certificates),
  ];

  // While something is searched for, all three tabs hold the same results, so the tab bar would
  // offer no choice and is hidden. The clear button appears only with text in the field, and
  // emptying it brings the bar back.
  return (
    <View style={styles.screen}>
      <Input
        mode="flat"
        value={search}
        onChangeText={setSearch}
        placeholder={t('profile.questionSubject')}
        iconRight="magnifying-glass"
        suffixComponent={
          !!search && (
            <Pressable
              role="button"
              aria-label={t('common.clear')}
              hitSlop={12}
              onPress={() => setSearch('')}
            >
              <Icon name="circle-xmark" type="solid" />
            </Pressable>
          )
        }
        style={styles.search}
      />
      <TopTabLayout screens={screens} initialRouteName="buySubscrition" hideTabBar={!!search} />
    </View>
  );
}

const createCommonQuestionsScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    search: { marginHorizontal: spacing.sizeSpacing4, marginVertical: spacing.sizeSpacing3 },
    list: { flex: 1, paddingHorizontal: spacing.sizeSpacing4, paddingTop: spacing.sizeSpacing2 },
  });
