export * from 'fe-constants/formats';
