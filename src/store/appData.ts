import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { dictionary, flag, type Infer, list, record, text, unchecked } from '@/utils/schema';

const videoSchema = record({ title: text, videoId: text, iconUrl: text });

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

const slideSchema = record({
  lottieUrl: text,
  title: text,
  subTitle: text,
});
export type SlideContent = Infer<typeof slideSchema>;

/** Remote configuration. Every key is stored; list one here to read it. */
const appDataSchema = record({
  appConf: record({
    zoomLink: text,
    contactSupport: text,
    blogUrl: text,
    smsAutoVerifyHashCode: text,
  }),
  /** By product mode. */
  disclaimers: dictionary(text),
  fdPriorityProduct: record({ image: text, productCode: text }),
  /** Validated by the survey's `readPages`. */
  npsQuestions: unchecked,
  productCards: list(productTileSchema),
  splashScreens: list(slideSchema),
  testYoutubeVideoIds: record({ unlistedVideos: list(videoSchema) }),
  youtubeVideoIds: record({ fdVideos: list(videoSchema) }),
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
