/** On the phone the font file is part of the installed app. */
export const FONT_NAME = 'Zevlora';
