import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  dictionary,
  flag,
  type Infer,
  list,
  number,
  oneOf,
  record,
  required,
  text,
  unchecked,
} from '@/utils/schema';

const videoSchema = record({ title: text, subTitle: text, videoId: text, iconUrl: text });

const productTileSchema = record({
  id: text,
  /** An image URL. */
  icon: text,
  title: text,
  isNew: flag,
  /** The tab that it opens. */
  productType: text,
  /** On a bullion tile, the metal to show first. */
  productCode: text,
});
export type ProductTile = Infer<typeof productTileSchema>;

const bannerSchema = record({
  imageUrl: text,
  /** "consultation" marks an external link. Any other value is passed to the route. */
  segment: text,
  /** The URL or the name of the route that it opens. */
  onPress: text,
});
export type Banner = Infer<typeof bannerSchema>;

const blogEntrySchema = record({
  /** A square picture. */
  imageUrl: text,
  title: text,
  label1: text,
  label2: text,
  blogUrl: text,
});
export type BlogEntry = Infer<typeof blogEntrySchema>;

const slideSchema = record({
  lottieUrl: text,
  title: text,
  subTitle: text,
});
export type SlideContent = Infer<typeof slideSchema>;

/** Shown after a purchase of unlisted shares. */
const postPaymentCardSchema = record({
  headerIcon: text,
  headerTitle: text,
  subHeader: list(record({ productCode: text, subHeader: text, firstTxnMessage: text })),
  bodyTitle: text,
  imageUri: text,
});

const paymentModeOptionSchema = record({
  label: text,
  value: required(oneOf('upi', 'netbanking', 'neft')),
  enabled: flag,
  note: text,
  /** The amount in rupees from which the note is shown. */
  amountLimitForNote: number,
});
export type PaymentModeOption = Infer<typeof paymentModeOptionSchema>;

/** Remote configuration. Every key is stored; list one here to read it. */
const appDataSchema = record({
  appConf: record({
    zoomLink: text,
    contactSupport: text,
    mailus: text,
    blogUrl: text,
    smsAutoVerifyHashCode: text,
  }),
  blogs: list(blogEntrySchema),
  /** By product mode. */
  disclaimers: dictionary(text),
  fdPriorityProduct: record({ image: text, productCode: text }),
  homeScreenBanners: list(bannerSchema),
  /** Validated by the survey's `readPages`. */
  npsQuestions: unchecked,
  plgCards: record({
    /** Shown when the user leaves a share's page. "5000" in `label1` stands for the purchase count. */
    txnDropCard: record({
      label1: text,
      label2: text,
      headerIcon: text,
      imagePadding: number,
      showCallSupport: flag,
    }),
    referralCard: postPaymentCardSchema,
    productCard: postPaymentCardSchema,
  }),
  productCards: list(productTileSchema),
  /** The text of an invitation by WhatsApp. */
  referralContent: record({ referralContent: text }),
  splashScreens: list(slideSchema),
  testReferSlides: list(record({ image: text, title: text, description: text })),
  testYoutubeVideoIds: record({ unlistedVideos: list(videoSchema) }),
  unlistedEquities: record({ paymentModes: list(paymentModeOptionSchema), paymentNote: text }),
  unlistedEquityBadges: list(record({ isin: text, badgeTitle: text, variant: text })),
  unlistedStockBanners: list(bannerSchema),
  youtubeVideoIds: record({
    bonds: text,
    fdVideos: list(videoSchema),
    bullion: list(videoSchema),
  }),
});
export type AppData = Infer<typeof appDataSchema>;

const slice = createSlice({
  name: 'appData',
  initialState: {} as { appData?: AppData },
  reducers: {
    setAppData(state, { payload }: PayloadAction<Record<string, unknown>>) {
      state.appData = appDataSchema(payload);
    },
    clearAppData(state) {
      state.appData = {};
    },
  },
});

export const { setAppData, clearAppData } = slice.actions;
export const appDataReducer = slice.reducer;
