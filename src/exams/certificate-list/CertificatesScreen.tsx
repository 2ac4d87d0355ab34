import { commonStyles, type Theme, useStyledTheme } from 'design-system';
import { FlatList, StyleSheet, View } from 'react-native';
import { InvitationToLearn } from '#/catalogue/sections/InvitationToLearn';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { BrandSpinner } from '#/widgets/BrandSpinner';
import { MyCoursesControlButton } from '#/widgets/MyCoursesControlButton';
import { Pagination } from '#/widgets/older-kit/Pagination';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { ChoiceSheet } from '#/widgets/sheets/ChoiceSheet';
import { column } from '../content/column';
import { AtcCertificateListItem } from './AtcCertificateListItem';
import {
  certificateModeOptions,
  getCertificateSort,
  getCertificateSortOptions,
} from './certificateOptions';
import { NoCertificatePicture } from './NoCertificatePicture';
import { NtcCertificateListItem } from './NtcCertificateListItem';
import { useCertificatesScreen } from './useCertificatesScreen';

type CertificatesScreenState = ReturnType<typeof useCertificatesScreen>;

/** The user's certificates, and the courses that still lead to one. */
export function CertificatesScreen() {
  const screen = useCertificatesScreen();
  return (
    <>
      <ScreenHeader title={t('profile.certificates')} onBackPress={screen.onGoBack} />
      {screen.showControls && <Controls screen={screen} />}
      <Certificates screen={screen} />
    </>
  );
}

function Controls({ screen }: { screen: CertificatesScreenState }) {
  const styles = useStyledTheme(createCertificatesScreenStyles);
  const { mode, sortKey, sheets } = screen;
  return (
    <View style={[styles.column, styles.controls]}>
      {screen.showSort && (
        <MyCoursesControlButton
          label={getCertificateSort(mode, sortKey)?.title}
          icon="Swap"
          style={commonStyles.flex1}
          onPress={() => sheets.open('sort')}
        />
      )}
      {screen.showModeFilter && (
        <MyCoursesControlButton
          label={certificateModeOptions.find(({ key }) => key === mode)?.title}
          icon="Filter1"
          style={commonStyles.flex1}
          onPress={() => sheets.open('mode')}
        />
      )}
      <ChoiceSheet
        {...sheets.propsOf('mode')}
        title={t('certificate.modeFilterTitle')}
        options={certificateModeOptions}
        selectedKey={mode}
        onSelect={screen.onSelectMode}
      />
      <ChoiceSheet
        {...sheets.propsOf('sort')}
        title={t('certificate.sortTitle')}
        icon="Swap"
        options={getCertificateSortOptions(mode)}
        selectedKey={sortKey}
        onSelect={screen.onSelectSort}
      />
    </View>
  );
}

function Certificates({ screen: list }: { screen: CertificatesScreenState }) {
  const styles = useStyledTheme(createCertificatesScreenStyles);

  if (list.request.isLoading) return <AwaitedContent {...list.request} />;
  if (list.isAccountEmpty) {
    return (
      <InvitationToLearn
        image={<NoCertificatePicture />}
        title={t('certificate.emptyTitle')}
        description={t('certificate.emptyDescription')}
      />
    );
  }
  if (list.rows.length === 0) return null;
  return (
    <>
      <FlatList
        // Another page is shown from its top, whenever it comes.
        key={`${list.mode} ${list.shownPage}`}
        data={list.rows}
        keyExtractor={({ kind, item }) =>
          `${kind}-${kind === 'atc' ? item.certificate_id : item.id}`
        }
        renderItem={({ item: row }) =>
          row.kind === 'atc' ? (
            <AtcCertificateListItem item={row.item} onPress={list.onViewCertificate} />
          ) : (
            <NtcCertificateListItem item={row.item} onPress={list.onContinueLearning} />
          )
        }
        contentContainerStyle={[styles.column, styles.list]}
      />
      {list.pager.totalPages > 1 && (
        <View style={styles.pages}>
          {list.isPageLoading && <BrandSpinner size={20} />}
          <Pagination {...list.pager} />
        </View>
      )}
    </>
  );
}

const createCertificatesScreenStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    column: { ...column, paddingHorizontal: spacing.sds_16 },
    controls: { flexDirection: 'row-reverse', gap: spacing.sds_8, paddingVertical: spacing.sds_12 },
    list: { gap: spacing.sds_12, paddingVertical: spacing.sds_16 },
    pages: {
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingVertical: spacing.sds_8,
      borderTopWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
  });
