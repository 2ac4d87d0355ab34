import type { RouteTable } from '#/core/navigation/RouteTable';

export const profileRoutes: RouteTable<
  | 'AccountInfo'
  | 'PersonalInfo'
  | 'Education'
  | 'AddOrEditEducation'
  | 'ProfileMore'
  | 'ChangePasswordScreen'
  | 'Interests'
> = {
  AccountInfo: {
    load: async () => (await import('./account/AccountInfoScreen')).AccountInfoScreen,
  },
  PersonalInfo: {
    load: async () =>
      (await import('./personal-info/EditPersonalInfoScreen')).EditPersonalInfoScreen,
  },
  Education: {
    load: async () => (await import('./education/EducationScreen')).EducationScreen,
  },
  AddOrEditEducation: {
    load: async () =>
      (await import('./education/AddOrEditEducationScreen')).AddOrEditEducationScreen,
    header: { titleKey: 'profile.addEducation' },
  },
  ProfileMore: {
    load: async () => (await import('./more/ProfileMoreScreen')).ProfileMoreScreen,
    header: { titleKey: 'profile.more', textAlign: 'right', hasCloseButton: true },
  },
  ChangePasswordScreen: {
    load: async () => (await import('./password/ChangePasswordScreen')).ChangePasswordScreen,
    header: { titleKey: 'profile.changePass' },
  },
  Interests: {
    load: async () => (await import('./interests/InterestsScreen')).InterestsScreen,
    header: { titleKey: 'profile.favoriteSubject' },
  },
};
