import { useState } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useDownloader } from '#/offline/downloader/useDownloader';
import { t } from '#/texts/t';
import {
  type CertificateInfo,
  type CertificateLanguage,
  examApi,
  getCertificateDownloadUrl,
} from '../examApi';
import { useFirstLoad } from '../useFirstLoad';

const langItems: { key: CertificateLanguage; label: string }[] = [
  { key: 'fa', label: t('certificate.persianCertificate') },
  { key: 'en', label: t('certificate.englishCertificate') },
];

export function useCertificateDetailScreen(certId: number | string) {
  const navigation = useAppNavigation();
  const [certificates, setCertificates] = useState<Record<CertificateLanguage, CertificateInfo>>();
  const [selectedCertificate, setSelectedCertificate] = useState<CertificateLanguage>('fa');
  const [showShareModal, setShowShareModal] = useState(false);

  const { isLoading } = useFirstLoad(async () => {
    const persian = await examApi.showCertificate(certId, 'fa').fetch();
    if (!persian.status) return;
    const english = await examApi.showCertificate(certId, 'en').fetch();
    if (!english.status) return;
    setCertificates({ fa: persian.data ?? {}, en: english.data ?? {} });
  }, !!certificates);

  const fileURL = getCertificateDownloadUrl(certId, selectedCertificate);
  const { downloading, handleDownload } = useDownloader(fileURL, {
    fileName: `certificate_${toNamePart(certId)}_${selectedCertificate}.jpg`,
    mime: 'image/jpeg',
    description: 'Downloading certificate',
  });

  return {
    loading: isLoading,
    certificateData: certificates?.fa,
    certificateDataEN: certificates?.en,
    selectedCertificate,
    langItems,
    onSelectLang: setSelectedCertificate,
    fileURL,
    downloading,
    handleDownload,
    showShareModal,
    onSharePress: () => setShowShareModal(true),
    onCloseShareModal: () => setShowShareModal(false),
    onGoBack: navigation.goBack,
  };
}

/** An id may come from anywhere, and must not lead out of the folder. */
const toNamePart = (certId: number | string) => String(certId).replace(/[/\\]|\.\./g, '');
