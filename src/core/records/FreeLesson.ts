export interface KeyMoment {
  title?: string;
  thumbnail?: string;
  /** The moment as shown. */
  start?: string;
  start_seconds?: number;
}

/** The video of a free single-video course. */
export interface FreeLesson {
  online_link_480?: string;
  online_link?: string;
  online_link_1080?: string;
  subtitle?: string;
  sections?: KeyMoment[];
}
