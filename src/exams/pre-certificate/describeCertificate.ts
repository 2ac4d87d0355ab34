import { t } from '#/texts/t';
import type { PreCertificate } from '../examApi';

const honorifics: Record<string, string | undefined> = {
  male: t('certificate.honorificMale'),
  female: t('certificate.honorificFemale'),
};

/** What a certificate will say: whose it is, and for what. English names come in a record of their own. */
export function describeCertificate(
  { gender = '', first_name, last_name, instructors = '', product_name = '' }: PreCertificate = {},
  { first_name_en, last_name_en }: PreCertificate = {},
) {
  const names = t('certificate.confirmInfoNames', {
    name: `${first_name || t('certificate.unregisteredName')} ${last_name || t('certificate.unregisteredFamily')}`,
    englishName: `${first_name_en || t('certificate.unregisteredNameEn')} ${last_name_en || t('certificate.unregisteredFamilyEn')}`,
  });
  return {
    person: [honorifics[gender], names].filter(Boolean).join(' '),
    achievement: t('certificate.confirmInfoBody', {
      courseTitle: product_name,
      instructors: Array.isArray(instructors) ? instructors.join('، ') : instructors,
    }),
  };
}
