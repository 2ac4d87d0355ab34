/*
 * Holds the language and the share modal's visibility for one certificate, loads its data in both
 * languages and prepares the download. The picture's address depends on id and language alone, so
 * it is there before the requests end and even if they fail.
 */
import { useState } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequest } from '#/core/requests/useRequest';
import { useDownloader } from '#/offline/downloader/useDownloader';
import { t } from '#/texts/t';
import { type CertificateLanguage, examApi, getCertificateDownloadUrl } from '../examApi';

const langItems: { key: CertificateLanguage; label: string }[] = [
  { key: 'fa', label: t('certificate.persianCertificate') },
  { key: 'en', label: t('certificate.englishCertificate') },
];

export function useCertificateDetailScreen(certId: number | string) {
  const navigation = useAppNavigation();
  const [selectedCertificate, setSelectedCertificate] = useState<CertificateLanguage>('fa');
  const [showShareModal, setShowShareModal] = useState(false);

  const persian = useRequest(examApi.showCertificate(certId, 'fa'));
  // The English request waits for a Persian reply with a truthy status; until then it is null.
  const english = useRequest(persian.data?.status ? examApi.showCertificate(certId, 'en') : null);
  // Both sets of data are given out or neither, so a Persian reply alone leaves certificateData
  // undefined too.
  const names = english.data?.status ? { fa: persian.data?.data, en: english.data.data } : {};
  // Without them the picture is there all the same, and a refusal is nothing to tell.
  useFailureMessage(persian.error ?? english.error);

  const fileURL = getCertificateDownloadUrl(certId, selectedCertificate);
  // The language is part of the name, so the two versions do not share a file: id 42 in English
  // gives certificate_42_en.jpg.
  const { downloading, handleDownload } = useDownloader(fileURL, {
    fileName: `certificate_${toNamePart(certId)}_${selectedCertificate}.jpg`,
    mime: 'image/jpeg',
    description: 'Downloading certificate',
  });

  // A request that has an error no longer counts as loading, so a failure cannot keep the spinner
  // up.
  return {
    loading: [persian, english].some(({ isLoading, error }) => isLoading && !error),
    certificateData: names.fa,
    certificateDataEN: names.en,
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
