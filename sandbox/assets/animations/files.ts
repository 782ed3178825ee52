import { allInOne } from './landing/allInOne';
import { growth } from './landing/growth';
import { safety } from './landing/safety';
import { loader } from './loader';
import { checkCircle, crossCircle, success } from './outcome';
import type { Scene } from './scene';

/** The asset host's animations by file name. */
export const files: Record<string, Scene> = {
  'landing-1': growth,
  'landing-2': safety,
  'landing-3': allInOne,
  'success-v2': success,
  loader,
  'Check-Circle-2': checkCircle,
  'Cross-Circle-2': crossCircle,
};
