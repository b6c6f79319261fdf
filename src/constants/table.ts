export * from 'fe-constants/table';
