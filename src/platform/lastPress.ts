/** Where the user last pressed a control, in points from the top of the window. */
export const lastPress: { y?: number } = {};
