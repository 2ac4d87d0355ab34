interface Banner {
  file: string;
  /** "app:" and a screen, or an address outside the app. */
  url: string;
}

const banner = (name: string, screenKey: string, params = {}): Banner => ({
  file: `/files/banners/${name}`,
  url: `app:${JSON.stringify({ screenKey, params })}`,
});

export const banners = [
  banner('subscription', 'Subscription'),
  banner('festival', 'Festival', { festivalId: 1 }),
  banner('artificial-intelligence', 'HowToLearn', { slug: 'artificial-intelligence' }),
  banner('free-courses', 'FreeCourse', { slug: 'how-to-remember' }),
];
