import type { Routes } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';

export const profileRoutes = {
  AccountInfo: {
    load: async () => forSignedIn((await import('./account/AccountInfoScreen')).AccountInfoScreen),
  },
  PersonalInfo: {
    load: async () =>
      forSignedIn((await import('./personal-info/EditPersonalInfoScreen')).EditPersonalInfoScreen),
  },
  Education: {
    load: async () => forSignedIn((await import('./education/EducationScreen')).EducationScreen),
  },
  AddOrEditEducation: {
    load: async () =>
      forSignedIn((await import('./education/AddOrEditEducationScreen')).AddOrEditEducationScreen),
    header: { titleKey: 'profile.addEducation' },
  },
  ProfileMore: {
    load: async () => (await import('./more/ProfileMoreScreen')).ProfileMoreScreen,
    header: { titleKey: 'profile.more', textAlign: 'right', hasCloseButton: true },
  },
  ChangePasswordScreen: {
    load: async () =>
      forSignedIn((await import('./password/ChangePasswordScreen')).ChangePasswordScreen),
    header: { titleKey: 'profile.changePass' },
  },
  Interests: {
    load: async () => forSignedIn((await import('./interests/InterestsScreen')).InterestsScreen),
    header: { titleKey: 'profile.favoriteSubject' },
  },
} satisfies Routes;
