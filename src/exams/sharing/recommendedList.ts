/*
 * Groups the ready-made sentences by language, then tone, then emoji, so that createShareText
 * reaches its candidates with three lookups and only has to filter them by whether they carry a
 * course title.
 */
import type { CertificateLanguage } from '../examApi';
import type { CertificateTone, ShareSentence } from './ShareSentence';
import {
  EnglishFormal,
  EnglishInformalWithEmoji,
  EnglishInformalWithOutEmoji,
} from './sentences/english';
import { PersianFormal, persianFormalWithEmoji } from './sentences/persianFormal';
import { PersianInformalWithEmoji, PersianInformalWithoutEmoji } from './sentences/persianInformal';

/**
 * The empty key holds the sentences without emoji: createShareText looks up `detail.emoji ?? ''`,
 * so a choice of null lands there.
 */
type Lists = Record<'with_emoji' | '', ShareSentence[]>;

export const recommendedList: Record<CertificateLanguage, Record<CertificateTone, Lists>> = {
  fa: {
    formal: { with_emoji: persianFormalWithEmoji, '': PersianFormal },
    informal: { with_emoji: PersianInformalWithEmoji, '': PersianInformalWithoutEmoji },
  },
  en: {
    // Formal English with emoji is no use to anybody: it is as casual as the other.
    formal: { with_emoji: EnglishInformalWithEmoji, '': EnglishFormal },
    informal: { with_emoji: EnglishInformalWithEmoji, '': EnglishInformalWithOutEmoji },
  },
};
