/*
 * Turns an asset path into a generated SVG. picture() lower-cases the path, rejects what is not an
 * image under images/, picks the first matching row of renderers or else illustration, and hands
 * the chosen function the whole lower-cased path. Functions such as slide and homeBanner read a
 * number from that path, while those without a parameter ignore it. The two protection rows are
 * wrapped in arrows because that function takes product terms instead of a path.
 */
import { allInOne } from './animations/landing/allInOne';
import { growth } from './animations/landing/growth';
import { safety } from './animations/landing/safety';
import { lastFrame } from './animations/scene';
import { svg } from './drawing/svg';
import { homeBanner, referralPoster } from './pictures/banners';
import { rates } from './pictures/charts';
import { comparison, rateHistory } from './pictures/depositRates';
import { experts, insurance, offerPoster, oneAccount, taxSaver } from './pictures/deposits';
import { diversification, riskAndReturn } from './pictures/disclosure';
import { atDesk, crash, illustration, inBand, inRound, onStand } from './pictures/illustrations';
import {
  appLogo,
  basketLogo,
  companyLogo,
  documentLocker,
  googleLogo,
  manyCompanies,
  purityMark,
  regulatorSeal,
  sisterLogo,
} from './pictures/logos';
import {
  deRisking,
  fallingMarket,
  moderateMarket,
  returnPerRisk,
  strongMarket,
} from './pictures/mld/comparisons';
import { protection, workedExample } from './pictures/mld/explainers';
import { payoffGraph, payoffTable } from './pictures/mld/payoff';
import { benefits, cautiousInvestor, equityInvestor } from './pictures/mld/scenes';
import { ACCELERATOR, BALANCED } from './pictures/mld/terms';
import { circles, cornerCircles, paleCorner, softCircles } from './pictures/patterns';
import { ptcFlow } from './pictures/ptc';
import { happyPhone } from './pictures/rating';
import {
  accountCard,
  approvedMandate,
  avatar,
  calendar,
  certificate,
  checklist,
  chevron,
  giftSign,
  handset,
  headset,
  starSign,
} from './pictures/signs';

export interface Picture {
  type: string;
  body: string;
}

/**
 * The order sets the numbering: slide1 shows growth, slide2 safety and slide3 allInOne.
 */
const slides = [growth, safety, allInOne];

function slide(path: string): string {
  // Uses the first digits anywhere in the path, or 1 if there are none, and wraps round: slide3
  // gives (3 - 1) % 3 = 2, slide4 gives 0 again. For slide0 the remainder is -1, which finds no
  // entry, so growth is used.
  const scene = slides[(Number(path.match(/\d+/)?.[0] ?? 1) - 1) % slides.length] ?? growth;
  // The scene itself supplies the SVG's settings, and its last frame supplies the shapes, so the
  // animation becomes a still picture.
  return svg(scene, lastFrame(scene));
}

/** The first pattern that matches the lower-cased path wins. */
const renderers: [path: RegExp, draw: (path: string) => string][] = [
  [/\/login\/slide/, slide],
  [/google-logo/, googleLogo],
  [/\/banner\//, homeBanner],
  [/referral-popup/, referralPoster],
  [/fd-highlight/, offerPoster],
  [/tax-saving/, taxSaver],
  [/comparison-chart/, comparison],
  [/fd-growth/, rateHistory],
  [/disclosure\/diversification/, diversification],
  [/disclosure\/risk-and-return/, riskAndReturn],
  [/\/fd\/benefit-1/, oneAccount],
  [/\/fd\/experts/, experts],
  [/digcc/, insurance],
  [/app-crash/, crash],
  [/user-avatar/, avatar],
  [/home\/phone/, handset],
  [/rbi/, regulatorSeal],
  [/digilocker/, documentLocker],
  [/home\/support/, headset],
  [/expert(%20| )image/, inRound],
  [/rate-us/, happyPhone],
  [/start-icon/, starSign],
  [/refer(&|%26)earn/, giftSign],
  [/userstate_card/, cornerCircles],
  [/pattern_circles|home\/pattern/, softCircles],
  [/img-stacks/, paleCorner],
  [/pattern/, circles],
  [/announce2|gift-banner/, inBand],
  [/logos\/\w+-collab/, basketLogo],
  [/collab/, manyCompanies],
  [/pamp/, purityMark],
  [/kivo-logo/, sisterLogo],
  [/kivo-arrow/, chevron],
  [/parvel-(money|logo)/, appLogo],
  [/\/logos\/|product\+card\+small/, companyLogo],
  [/howmuchreturntable/, payoffTable],
  [/howmuchreturngraph/, payoffGraph],
  [/\/chart1\./, fallingMarket],
  [/\/chart2\./, moderateMarket],
  [/\/chart3\./, strongMarket],
  [/mobilepopupchart/, deRisking],
  [/altgraph/, returnPerRisk],
  [/mldreturns/, workedExample],
  [/how-mld-work/, () => protection(ACCELERATOR)],
  [/moblepopup/, () => protection(BALANCED)],
  [/ideal1/, cautiousInvestor],
  [/ideal2/, equityInvestor],
  [/why-parvel-mld/, benefits],
  [/ptc_faqs/, ptcFlow],
  [/\/calendar\./, calendar],
  [/\/ipo1\./, checklist],
  [/\/demat\./, accountCard],
  [/\/upi\./, approvedMandate],
  [/\/ipo2\./, certificate],
  [/chart|graph/, rates],
  [/refer-image|character/, atDesk],
  [/empty|kyc_pending|benefit-kyc/, onStand],
];

/**
 * Generates the image for an asset path, always as SVG whatever the extension. Unknown names get a
 * fallback illustration, so no screen shows a missing image.
 */
export function picture(path: string): Picture | undefined {
  const lowerPath = path.toLowerCase();
  // Captures the last path segment without its extension: app/images/icons/app-crash.png gives
  // app-crash. Folders between images/ and the file are optional. The empty array stands in for a
  // failed match, which leaves name undefined.
  const [, name] = lowerPath.match(/images\/(?:.*\/)?([^/]+)\.(?:png|webp|jpe?g|svg|gif)$/) ?? [];
  if (!name || name === 'missing') return undefined;
  // Patterns test the whole path, so a folder can decide too. Specific rows must stay above broad
  // ones: comparison-chart would otherwise be caught by /chart|graph/, and a google-logo inside
  // /logos/ by companyLogo. The patterns carry no g flag, so test() keeps no position between
  // calls.
  const draw = renderers.find(([pattern]) => pattern.test(lowerPath))?.[1] ?? illustration;
  return { type: 'image/svg+xml', body: draw(lowerPath) };
}
