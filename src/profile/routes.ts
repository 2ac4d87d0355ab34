/*
 * Maps the names of the profile's pages to their screens and to options such as a header. Each
 * screen sits behind a dynamic import, so its module is loaded only when `load` is called.
 */
import type { Routes } from '#/core/navigation/RouteTable';

/**
 * `satisfies` checks the table against `Routes` without widening it, so the exact page names stay
 * known to the type system. A page without a `header` entry may draw its own, as the one for
 * personal info does.
 */
export const profileRoutes = {
  AccountInfo: { load: () => import('./account/AccountInfoScreen'), isPersonal: true },
  PersonalInfo: { load: () => import('./personal-info/EditPersonalInfoScreen'), isPersonal: true },
  Education: { load: () => import('./education/EducationScreen'), isPersonal: true },
  AddOrEditEducation: {
    load: () => import('./education/AddOrEditEducationScreen'),
    isPersonal: true,
    header: { titleKey: 'profile.addEducation' },
  },
  ProfileMore: {
    load: () => import('./more/ProfileMoreScreen'),
    header: { titleKey: 'profile.more', textAlign: 'right', hasCloseButton: true },
  },
  ChangePasswordScreen: {
    load: () => import('./password/ChangePasswordScreen'),
    isPersonal: true,
    header: { titleKey: 'profile.changePass' },
  },
  Interests: {
    load: () => import('./interests/InterestsScreen'),
    isPersonal: true,
    header: { titleKey: 'profile.favoriteSubject' },
  },
} satisfies Routes;
