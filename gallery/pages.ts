import type { ComponentType } from 'react';

export interface Page {
  title: string;
  caption: string;
  group: string;
  Example: ComponentType;
}

declare const require: {
  context(folder: string, deep: boolean, files: RegExp): { keys(): string[]; (file: string): Page };
};

const ORDER = ['Foundations', 'Controls', 'Forms', 'Content', 'Messages', 'For measuring'];

const files = require.context('.', false, /^\.\/(?!index)[a-z-]+\.tsx$/);

/** By the names of their files. */
export const pages = new Map(files.keys().map((file) => [file.slice(2, -4), files(file)]));

export const groups = ORDER.map((name) => ({
  name,
  pages: [...pages].filter(([, { group }]) => group === name),
}));
