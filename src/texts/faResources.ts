import { access } from './access';
import { cart } from './cart';
import { category } from './category';
import { certificate } from './certificate';
import { common } from './common';
import { course } from './course';
import { errors } from './errors';
import { exam } from './exam';
import { explore } from './explore';
import { festival } from './festival';
import { folders } from './folders';
import { freeCourse } from './freeCourse';
import { home } from './home';
import { howToLearn } from './howToLearn';
import { instructor } from './instructor';
import { login } from './login';
import { myCourses } from './myCourses';
import { offlineMode } from './offlineMode';
import { player } from './player';
import { product } from './product';
import { profile } from './profile';
import { program } from './program';
import { splashScreen } from './splashScreen';
import { subscription } from './subscription';
import { successMessage } from './successMessage';

/** Every text of the app that the server doesn't send. */
export const faResources = {
  common,
  errors,
  successMessage,
  login,
  home,
  course,
  product,
  access,
  category,
  profile,
  explore,
  player,
  cart,
  myCourses,
  splashScreen,
  festival,
  instructor,
  offlineMode,
  folders,
  freeCourse,
  howToLearn,
  exam,
  certificate,
  subscription,
  program,
} as const;
