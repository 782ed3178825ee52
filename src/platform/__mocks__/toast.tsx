export const showToast = jest.fn();
export const showResultToast = jest.fn(async () => {});
export const showProgressToast = () => () => {};
export const holdResultToasts = () => () => {};
export const dropResultToasts = () => {};
export const ToastHost = () => null;
