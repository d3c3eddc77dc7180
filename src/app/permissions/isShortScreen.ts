/** Whether pictures have to take less room in a window of this height. */
export const isShortScreen = (height: number) => height < 700;
