export * from 'corvane-data-formatter/zonedDates'
